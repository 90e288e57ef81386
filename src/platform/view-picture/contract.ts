import type { View } from 'react-native';

/** Draws a view, also one outside the window, into a PNG file and gives its address. */
export type CaptureView = (view: View, options: { fileName: string; quality: number }) => Promise<string>;

/** Draws a view inside the window into a PNG of exactly so many pixels, and gives it as a data URI. */
export type CaptureViewAtSize = (view: View, pixels: { width: number; height: number }) => Promise<string>;

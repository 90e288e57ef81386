import type { View } from 'react-native';

/** Draws a view, also one outside the window, into a PNG file and gives its address. */
export type CaptureView = (view: View, options: { fileName: string; quality: number }) => Promise<string>;

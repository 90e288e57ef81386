import type { RefObject } from 'react';
import type { View } from 'react-native';

export type Size = { width: number; height: number };
export type Frame = Size & { x: number; y: number };

export type AppWindow = {
  size(): Size;
  /** Gives the operation that ends the listening. */
  onResize(listener: (size: Size) => void): () => void;
  readonly pixelRatio: number;
  /** Fails when the view isn't shown. */
  measureInWindow(ref: RefObject<View | null>): Promise<Frame>;
};

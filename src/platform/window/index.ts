import { Dimensions, PixelRatio } from 'react-native';
import type { AppWindow } from './contract';

export type { Frame, Size } from './contract';

const size = () => {
  const { width, height } = Dimensions.get('window');
  return { width, height };
};

export const appWindow: AppWindow = {
  size,
  onResize: (listener) => {
    const subscription = Dimensions.addEventListener('change', () => listener(size()));
    return () => subscription.remove();
  },
  get pixelRatio() {
    return PixelRatio.get();
  },
  measureInWindow: (ref) =>
    new Promise((resolve, reject) => {
      if (!ref.current) return reject(new Error('The view is not shown.'));
      ref.current.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
    }),
};

import { PixelRatio, Platform } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { cacheFolder } from '../cache-folder';
import type { CaptureView, CaptureViewAtSize } from './contract';

export const captureView: CaptureView = async (view, options) => {
  // An iPhone's usual way draws only what is on the screen.
  const path = await captureRef(view, { ...options, format: 'png', useRenderInContext: true });
  if (Platform.OS === 'ios') return path.startsWith('file://') ? path : `file://${path}`;
  // Android may have chosen the external cache, from which no file can be handed to another app.
  return cacheFolder('view-pictures').take(path, path.slice(path.lastIndexOf('/') + 1));
};

export const captureViewAtSize: CaptureViewAtSize = (view, { width, height }) => {
  // An iPhone takes the size in points, and only its usual way of drawing stretches the view to it.
  const unit = Platform.OS === 'ios' ? PixelRatio.get() : 1;
  return captureRef(view, { width: width / unit, height: height / unit, format: 'png', result: 'data-uri' });
};

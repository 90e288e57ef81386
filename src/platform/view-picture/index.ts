import { Platform } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { cacheFolder } from '../cache-folder';
import type { CaptureView } from './contract';

export const captureView: CaptureView = async (view, options) => {
  // An iPhone's usual way draws only what is on the screen.
  const path = await captureRef(view, { ...options, format: 'png', useRenderInContext: true });
  if (Platform.OS === 'ios') return path.startsWith('file://') ? path : `file://${path}`;
  // Android may have chosen the external cache, from which no file can be handed to another app.
  return cacheFolder('view-pictures').take(path, path.slice(path.lastIndexOf('/') + 1));
};

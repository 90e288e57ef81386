import { captureRef } from 'react-native-view-shot';
import type { CaptureView } from './contract';

export const captureView: CaptureView = async (view, options) => {
  // An iPhone's usual way draws only what is on the screen.
  const path = await captureRef(view, { ...options, format: 'png', useRenderInContext: true });
  return path.startsWith('file://') ? path : `file://${path}`;
};

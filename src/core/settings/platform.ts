import { device } from '@/platform/device';

export const isIOS = device.os === 'ios';
export const isAndroid = device.os === 'android';

/** A 9:16 screen, as against the taller ones of newer phones. */
export const isAndroidNarrowScreen = device.window.width / device.window.height > 0.48;

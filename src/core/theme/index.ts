import { device } from '@/platform/device';

export { colors } from './colors';
export { font, loadFonts } from './font';

const isIOS = device.os === 'ios';

export const size = {
  borderRadius: 8,
  statusbarHeight: isIOS ? 30 : device.statusBarHeight,
  appbarHeight: isIOS ? 44 : 56,
  isSmall: device.window.width < 360,
} as const;

/** The dot that marks something unread. */
export const newMessage = {
  position: 'absolute',
  right: 3,
  zIndex: 3,
  width: 9,
  height: 9,
  borderRadius: 8,
  borderWidth: 1.5,
  borderColor: 'white',
  backgroundColor: '#f39200',
} as const;

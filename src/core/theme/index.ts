import { device } from '@/platform/device';
import { colors } from './colors';
import { font } from './font';

export { colors } from './colors';
export { font, loadFonts } from './font';

const isIOS = device.os === 'ios';

export const styles = {
  colors,
  font,
  size: {
    borderRadius: 8,
    statusbarHeight: isIOS ? 30 : device.statusBarHeight,
    appbarHeight: isIOS ? 44 : 56,
    isSmall: device.window.width < 360,
  },
  newMessage: {
    position: 'absolute',
    right: 3,
    zIndex: 3,
    width: 9,
    height: 9,
    borderRadius: 8,
    borderWidth: 1.5,
    borderColor: 'white',
    backgroundColor: '#f39200',
  },
} as const;

import { StyleSheet } from 'react-native';
import { colors, font, size } from '@/core/theme';

/** The one scale of distances: paddings, gaps and margins take their values from here where nothing else is fixed. */
export const space = { xSmall: 4, small: 8, medium: 12, large: 16, xLarge: 24, xxLarge: 32 } as const;

export const radius = { small: size.borderRadius, card: 16, pill: 999 } as const;

/** A finger's width: the least height of anything that can be pressed. */
export const TOUCH_SIZE = 44;

export const shadow = {
  card: { boxShadow: '0 2px 12px rgba(36, 45, 48, 0.08)' },
  floating: { boxShadow: '0 8px 28px rgba(36, 45, 48, 0.18)' },
} as const;

/** A style sheet, so that a browser works each out once and not for every text that it draws. */
export const text = StyleSheet.create({
  title: { fontFamily: font.BOLD, fontSize: font.xLarge, lineHeight: 28, color: colors.richBlack },
  subtitle: { fontFamily: font.BOLD, fontSize: font.large, lineHeight: 22, color: colors.richBlack },
  body: { fontFamily: font.REGULAR, fontSize: font.normal, lineHeight: 21, color: colors.richBlack },
  label: { fontFamily: font.REGULAR, fontSize: font.small, lineHeight: 18, color: colors.slateGray },
  caption: { fontFamily: font.REGULAR, fontSize: font.xSmall, lineHeight: 16, color: colors.slateGray },
} as const);

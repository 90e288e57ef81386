import { StyleSheet } from 'react-native';
import { colors, font } from '@/core/theme';
import { panelCorners } from '../kit/SlideFrame';
import { scaledSize } from '../scaledSize';

export const PICTURE_GREEN = '#05AB7C';

const stylesWith = (size: (units: number) => number) => ({
  shineSize: size(58),
  ...StyleSheet.create({
    header: { alignItems: 'center', paddingTop: size(34) },
    heading: { fontFamily: font.BOLD, fontSize: size(34), color: colors.velor.green, textAlign: 'center' },
    logo: { width: size(182), height: size(22), marginTop: size(7), marginBottom: size(10), color: colors.white },
    yearRow: { flexDirection: 'row' },
    digits: { fontFamily: font.BOLD, fontSize: size(100), lineHeight: size(110), color: colors.white },
    award: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    topPlace: { marginTop: -10, paddingHorizontal: 16 },
    topText: { flex: 1, fontFamily: font.REGULAR, fontSize: size(17), color: colors.white, textAlign: 'center' },
    strong: { fontFamily: font.BOLD },
    items: { flexGrow: 1, paddingTop: 5, paddingBottom: 12 },
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: size(60),
      marginTop: size(10),
      marginHorizontal: size(36),
      paddingVertical: size(5),
      paddingHorizontal: size(14),
      borderRadius: size(10),
      backgroundColor: colors.white,
    },
    icon: { width: 28, height: 28, color: colors.tovanikGreen },
    texts: { flex: 1 },
    title: { fontFamily: font.BOLD, fontSize: 14, lineHeight: 20, color: colors.richBlack },
    subtitle: { fontFamily: font.REGULAR, fontSize: 14, lineHeight: 20, color: colors.velor.bodyText },
    empty: {
      marginTop: 50,
      marginHorizontal: 16,
      fontFamily: font.BOLD,
      fontSize: 17,
      lineHeight: 24,
      color: colors.white,
      textAlign: 'center',
    },
    action: { alignItems: 'center', marginBottom: 16 },
    button: { backgroundColor: colors.white },
    panel: { flex: 1, overflow: 'hidden', ...panelCorners },
    sheet: { flex: 1 },
  }),
});

export const onScreenStyles = stylesWith(scaledSize);
/** The same on every phone. */
export const sharedStyles = stylesWith((units) => units);

export type PictureStyles = typeof sharedStyles;

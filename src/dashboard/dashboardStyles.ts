import { StyleSheet } from 'react-native';
import { text } from '@/components/design';
import { colors, font } from '@/core/theme';

const heading = { ...text.subtitle, fontSize: font.semiXLarge, textAlign: 'left' } as const;

export const dashboardStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.mintGreen },
  heading,
  blackHeading: { ...heading, lineHeight: 20, color: colors.black },
  tabText: { fontSize: font.xxSmall },
  iconCircle: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: colors.lightPaleGray,
  },
  /** Of a `LoadingScreen` that stands for one section. */
  sectionLoader: { flex: 0, flexBasis: 'auto', minHeight: 90, backgroundColor: 'transparent' },
});

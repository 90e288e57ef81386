import { StyleSheet } from 'react-native';
import { colors, font } from '@/core/theme';

/** What the cards of the questions have in common. */
export const slideLook = StyleSheet.create({
  picture: { width: 66, height: 66, color: colors.tovanikGreen },
  answer: { alignSelf: 'stretch', gap: 4, paddingHorizontal: 70 },
  field: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: colors.lightCyan,
    borderBottomColor: colors.lightCyan,
    borderRadius: 5,
    backgroundColor: colors.mintGreen,
  },
  value: {
    fontFamily: font.REGULAR,
    fontSize: font.normal,
    lineHeight: 20,
    color: colors.richBlack,
    textAlign: 'center',
  },
  placeholder: { color: colors.slateGray },
  error: { marginTop: 0, textAlign: 'center' },
});

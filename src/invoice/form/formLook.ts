import { StyleSheet } from 'react-native';
import { radius, space, TOUCH_SIZE } from '@/components/design';
import { colors } from '@/core/theme';

export const formLook = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: space.large, padding: space.large, paddingBottom: 48 },
  greyBox: { paddingHorizontal: space.large, borderRadius: radius.small, backgroundColor: colors.whiteSmoke },
  lineAbove: { borderTopWidth: 1, borderTopColor: colors.lightPaleGray },
  boxedField: {
    height: TOUCH_SIZE,
    paddingHorizontal: space.small,
    borderWidth: 1,
    borderColor: colors.softGreen,
    borderBottomColor: colors.softGreen,
    borderRadius: radius.small,
  },
  faultyField: { borderColor: colors.red, borderBottomColor: colors.red },
  centred: { textAlign: 'center' },
});

import { StyleSheet } from 'react-native';
import { radius, shadow, space, TOUCH_SIZE, text } from '@/components/design';
import { colors, font } from '@/core/theme';

/** What the fields of the event form look like, so that the kit's pickers and the form's own stand in one line. */
export const fieldLook = StyleSheet.create({
  card: {
    gap: space.large,
    padding: space.large,
    borderRadius: radius.card,
    backgroundColor: colors.white,
    ...shadow.card,
  },
  halves: { flexDirection: 'row', gap: space.xLarge },
  half: { flex: 1 },
  line: {
    height: TOUCH_SIZE,
    borderBottomWidth: 1,
    borderBottomColor: colors.softGreen,
  },
  value: { ...text.body, fontSize: font.xNormal },
});

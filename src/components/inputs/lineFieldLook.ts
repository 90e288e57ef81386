import { StyleSheet } from 'react-native';
import { colors, font } from '@/core/theme';

/** A field on a line, with room for a small mark at its end. */
export const lineFieldLook = StyleSheet.create({
  box: { height: 40, paddingRight: 24, borderBottomWidth: 1, borderBottomColor: colors.softGreen },
  text: { fontFamily: font.REGULAR, fontSize: font.normal, color: colors.slateGray },
  placeholder: { color: colors.lightgray },
});

/** The same look, as the settings of a date or time field. */
export const lineDateFieldLook = StyleSheet.create({
  style: { marginTop: -4 },
  inputStyle: lineFieldLook.box,
  valueStyle: { ...lineFieldLook.text, opacity: 1 },
  placeholderStyle: lineFieldLook.placeholder,
  resetButtonStyle: { right: -3, height: 40 },
  resetButtonIconStyle: { transform: [{ scale: 0.9 }] },
});

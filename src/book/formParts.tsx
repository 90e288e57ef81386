import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { labelLook, ValidationError } from '@/components/inputs';
import { font } from '@/core/theme';

export const RequestFailure = ({ text }: { text: string }) => <ValidationError text={text} style={formLook.failure} />;

export const dateFieldLook = { titleStyle: labelLook.label };

export const formLook = StyleSheet.create({
  form: { gap: space.xLarge, paddingBottom: space.xLarge },
  row: { flexDirection: 'row', gap: space.large },
  half: { flex: 1, width: 'auto' },
  failure: { fontSize: font.normal, lineHeight: 21, textAlign: 'center' },
});

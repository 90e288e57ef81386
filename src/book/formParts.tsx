import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { labelLook, ValidationError } from '@/components/inputs';
import { t } from '@/core/i18n';
import { font } from '@/core/theme';

/** What a rule of the form says of the field above, if anything. */
export const FieldFault = ({ fault }: { fault: string | undefined }) =>
  fault ? <ValidationError text={t(fault, { defaultValue: fault })} style={formLook.fault} /> : null;

export const RequestFailure = ({ text }: { text: string }) => <ValidationError text={text} style={formLook.failure} />;

export const dateFieldLook = { titleStyle: labelLook.label };

export const formLook = StyleSheet.create({
  form: { gap: space.xLarge, paddingBottom: space.xLarge },
  row: { flexDirection: 'row', gap: space.large },
  half: { flex: 1, width: 'auto' },
  fault: { marginTop: space.xSmall },
  failure: { fontSize: font.normal, lineHeight: 21, textAlign: 'center' },
});

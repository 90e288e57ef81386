import { StyleSheet, View } from 'react-native';
import { Btn, BtnSecondary } from '@/components/buttons';
import { t } from '@/core/i18n';

type Props = { otherText: string; onOther: () => void; onSave: () => void; isSaveDisabled?: boolean };

/** Ends a form: Save at the right, the other way out at the left. */
export const SaveButtons = ({ otherText, onOther, onSave, isSaveDisabled }: Props) => (
  <View style={styles.row}>
    <BtnSecondary text={otherText} onPress={onOther} style={styles.button} />
    <Btn text={t('General.SAVE')} onPress={onSave} disabled={isSaveDisabled} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '48%' },
});

import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { t } from '@/core/i18n';

const Result = { CANCEL: 'CANCEL', DOCUMENTS: 'DOCUMENTS', CAMERA_ROLL: 'CAMERA_ROLL' } as const;

type Props = { onResolve(answer: keyof typeof Result): void };

export const FilePickerActionSheet = ({ onResolve }: Props) => (
  <ActionSheet onCancel={() => onResolve(Result.CANCEL)} contentStyle={styles.sheet}>
    <ActionSheet.Item text={t('General.CHOOSE_FROM_LIBRARY')} onPress={() => onResolve(Result.CAMERA_ROLL)} />
    <ActionSheet.Item text={t('General.CHOOSE_FROM_DOCUMENTS')} onPress={() => onResolve(Result.DOCUMENTS)} />
  </ActionSheet>
);

FilePickerActionSheet.Result = Result;

// The first row keeps clear of the sheet's cross.
const styles = StyleSheet.create({ sheet: { paddingTop: space.xxLarge } });

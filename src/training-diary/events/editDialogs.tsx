import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { text } from '@/components/design';
import { CancelDialog, ConfirmDeleteModal, OkCancelMessageDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

export const SubsequentResult = { cancel: 'cancel', thisEvent: 'thisEvent', allEvents: 'allEvents' } as const;

type SubsequentProps = { onResolve(answer: keyof typeof SubsequentResult): void };

const SubsequentModal = ({ title, onResolve }: SubsequentProps & { title: string }) => (
  <CancelDialog onCancel={() => onResolve(SubsequentResult.cancel)}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <View style={styles.row}>
      <Btn {...choiceLook} text={t('Calendar.THIS_EVENT')} onPress={() => onResolve(SubsequentResult.thisEvent)} />
      <Btn {...choiceLook} text={t('Calendar.ALL_EVENTS')} onPress={() => onResolve(SubsequentResult.allEvents)} />
    </View>
  </CancelDialog>
);

export const UpdateSubsequentModal = (props: SubsequentProps) => (
  <SubsequentModal {...props} title={t('TrainingDiary.UPDATE_THIS_OR_SEQUENCE')} />
);

export const DeleteSubsequentModal = (props: SubsequentProps) => (
  <SubsequentModal {...props} title={t('TrainingDiary.DELETE_THIS_OR_SEQUENCE')} />
);

export const ConfirmDeleteEventModal = ({ onResolve }: { onResolve(answer: 'confirm' | 'cancel'): void }) => (
  <ConfirmDeleteModal
    text={t('TrainingDiary.CONFIRM_EVENT_DELETION')}
    onConfirm={() => onResolve('confirm')}
    onCancel={() => onResolve('cancel')}
  />
);

export const LoggedInFutureErrorModal = ({ onResolve }: { onResolve(answer: undefined): void }) => (
  <OkCancelMessageDialog
    titleText={t('TrainingDiary.LOGGED_IN_FUTURE')}
    messageText={t('TrainingDiary.YOU_CANT_MAKE_LOGGED_IN_FUTURE')}
    okText={t('General.OK')}
    onOk={() => onResolve(undefined)}
    onCancel={() => onResolve(undefined)}
  />
);

const styles = StyleSheet.create({
  title: { ...text.body, marginBottom: 10, fontFamily: font.BOLD, textAlign: 'center' },
  row: { flexDirection: 'row', marginVertical: 5 },
  choice: { flex: 1, width: 'auto', minHeight: 52, marginHorizontal: 5, paddingHorizontal: 10 },
  choiceText: { color: colors.white, textTransform: 'none' },
});

const choiceLook = { style: styles.choice, textStyle: styles.choiceText };

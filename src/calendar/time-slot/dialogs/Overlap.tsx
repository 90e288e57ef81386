import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { CancelDialog } from '@/components/dialogs/CancelDialog';
import { Dialog } from '@/components/dialogs/Dialog';
import { DialogButton } from '@/components/dialogs/DialogButton';
import type { CalendarTimeSlot } from '@/core/api';
import { t } from '@/core/i18n';
import { ConflictActivities } from '../../ConflictActivities';

const Result = {
  CANCEL: 'CANCEL',
  CANCEL_ACTIVITIES: 'CANCEL_ACTIVITIES',
  UPDATE_ONLY_FREE_SLOTS: 'UPDATE_ONLY_FREE_SLOTS',
} as const;

type Props = {
  conflictingActivities: CalendarTimeSlot[];
  showUpdateOnlyEmptySlotsButton?: boolean;
  onResolve(result: keyof typeof Result): void;
};

/** Bookings are in the way. */
export const Overlap = ({ conflictingActivities, showUpdateOnlyEmptySlotsButton = false, onResolve }: Props) => (
  <CancelDialog onCancel={() => onResolve(Result.CANCEL)}>
    <Dialog.Title text="Oops" />
    <Dialog.Message text={t('Calendar.TIME_SLOT_OVERLAP_MAIN_TEXT')} />
    <View style={styles.conflicts}>
      <ConflictActivities data={conflictingActivities} />
    </View>
    <Dialog.Message text={t('Calendar.TIME_SLOT_OVERLAP_SECONDARY_TEXT')} />
    <DialogButton
      look="danger"
      text={t('Calendar.TIME_SLOT_OVERLAP_CANCEL_TEXT')}
      onPress={() => onResolve(Result.CANCEL_ACTIVITIES)}
      style={styles.button}
    />
    {showUpdateOnlyEmptySlotsButton && (
      <DialogButton
        text={t('Calendar.TIME_SLOT_OVERLAP_OK_TEXT')}
        onPress={() => onResolve(Result.UPDATE_ONLY_FREE_SLOTS)}
        style={styles.button}
      />
    )}
  </CancelDialog>
);

Overlap.Result = Result;

const styles = StyleSheet.create({
  conflicts: { height: 220, flexShrink: 1, marginTop: space.medium },
  button: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', maxWidth: '100%', marginTop: space.medium },
});

import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { space, text } from '@/components/design';
import { Dialog } from '@/components/dialogs/Dialog';
import { OkCancelDialog } from '@/components/dialogs/OkCancelDialog';
import type { ActivityRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { CachedImage } from '@/platform/cached-image';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { closeQuickBookPopup } from '@/state/live-lesson';
import { successful } from '../activityImages';
import { bookAnyTime, bookSameTime, describeSlot, findSameTime } from './quickBooking';

export const QuickBookDialog = ({ lesson }: { lesson: ActivityRecord }) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<ScreenProps['navigation']>();
  const slot = useAppSelector(({ training }) => findSameTime(training.nextWeekTimeSlots, lesson));

  const close = () => dispatch(closeQuickBookPopup());
  const book = () => {
    close();
    if (slot) dispatch(bookSameTime(slot, lesson, navigation));
    else dispatch(bookAnyTime(lesson, navigation)).catch(logUnhandled('QuickBook'));
  };

  return (
    <OkCancelDialog showCancelButton okText={t('General.CONTINUE')} onOk={book} onCancel={close}>
      <CachedImage source={successful} style={styles.picture} />
      <Dialog.Title text={t('Book.GOOD_JOB')} />
      <Dialog.Message text={t('Book.WOULD_YOU_LIKE_BOOK_IN_WEEK')} />
      {slot && <Text style={styles.slot}>{describeSlot(slot)}</Text>}
    </OkCancelDialog>
  );
};

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 180, height: 128, marginBottom: space.large },
  slot: { ...text.subtitle, marginTop: space.small, color: colors.deepGreen, textAlign: 'center' },
});

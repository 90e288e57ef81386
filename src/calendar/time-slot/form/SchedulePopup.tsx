import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { Dialog } from '@/components/dialogs/Dialog';
import { OkCancelDialog } from '@/components/dialogs/OkCancelDialog';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { CachedImage } from '@/platform/cached-image';
import { pictureFile } from '@/platform/picture-file';
import { useAppDispatch } from '@/state/hooks';
import { setCalendarInfoStatus } from '@/state/session';

const picture = pictureFile(require('./schedule.png'));

/** Only its button tells that it has been read. */
export const SchedulePopup = ({ onPress }: { onPress(): void }) => {
  const dispatch = useAppDispatch();
  const acknowledge = () => {
    onPress();
    dispatch(setCalendarInfoStatus(true)).catch(logUnhandled('TimeSlot'));
  };
  return (
    <OkCancelDialog okText={t('Calendar.CLOSE_POPUP')} onOk={acknowledge} onCancel={onPress}>
      <CachedImage source={picture} resizeMode="contain" style={styles.picture} />
      <Dialog.Title text={t('Calendar.CUSTOMIZE_SCHEDULE_HEADER')} />
      <Dialog.Message text={t('Calendar.CUSTOMIZE_SCHEDULE_TEXT')} />
    </OkCancelDialog>
  );
};

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 200, height: 150, marginBottom: space.large },
});

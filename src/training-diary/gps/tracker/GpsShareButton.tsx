import { mdiExportVariant } from '@mdi/js';
import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons';
import { shadow } from '@/components/design';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useIsMounted, useOneAtATime } from '@/components/hooks';
import { Icon } from '@/components/icons';
import { AnimatedSpinnerIcon } from '@/components/marnfeld';
import { postShareGpsTrackerLink } from '@/core/api';
import { t } from '@/core/i18n';
import { logError, logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import { share } from '@/platform/share';

const TAG = 'GpsShareButton';
const ICON_SIZE = 18;

export const GpsShareButton = memo(function GpsShareButton({ eventId }: { eventId: string }) {
  const { isFetching, shareRide } = useShareRide(eventId);
  return (
    <Touchable
      accessibilityLabel={t('TrainingDiary.GPS_TRACKER.SHARE.TITLE')}
      aria-busy={isFetching}
      hitSlop={4}
      onPress={shareRide}
      style={styles.button}
    >
      {isFetching ? <AnimatedSpinnerIcon size={ICON_SIZE} /> : <Icon path={mdiExportVariant} size={ICON_SIZE} />}
    </Touchable>
  );
});

const useShareRide = (eventId: string) => {
  const [isFetching, setIsFetching] = useState(false);
  const isMounted = useIsMounted();
  const oneAtATime = useOneAtATime(TAG);

  const shareRide = async () => {
    setIsFetching(true);
    try {
      const { shareUrl } = await postShareGpsTrackerLink(eventId).finally(() => setIsFetching(false));
      if (!isMounted()) return;
      const { isShared } = await share.open({
        url: shareUrl,
        title: t('TrainingDiary.GPS_TRACKER.SHARE.TITLE'),
        message: t('TrainingDiary.GPS_TRACKER.SHARE.MESSAGE'),
      });
      trackDiaryEvent(isShared ? 'gps_share_success' : 'gps_share_cancel');
    } catch (e) {
      logError(TAG, 'Error sharing GPS', { e, eventId });
      if (isMounted()) promiseDialog(ErrorDialog).catch(logUnhandled(TAG));
    }
  };

  return { isFetching, shareRide: () => oneAtATime(shareRide) };
};

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.white,
    ...shadow.card,
  },
});

import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { useInterval } from '@/components/hooks/useInterval';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { useAppSelector } from '@/state/hooks';
import type { AppState } from '@/state/types';
import { TrainingImages } from '../TrainingImages';
import { GROUND, lessonStyles, useIsPortrait } from './lessonLook';

const getConnectedTrainerName = ({ training }: AppState) => training.trainer?.name ?? '';

type Times = { isRecording: boolean; lessonStartedAt: number; recordingStartedAt: number };

export const PublishStatus = ({ switchCamera, ...times }: Times & { switchCamera(): void }) => {
  const connectedTrainerName = useAppSelector(getConnectedTrainerName);
  const isPortrait = useIsPortrait();
  const insets = useSafeAreaInsets();
  const top = insets.top + space.large;
  const left = insets.left + space.large;

  return (
    <View style={lessonStyles.layer}>
      <Text style={[styles.live, { left }, isPortrait ? { top } : { bottom: insets.bottom + space.large }]}>
        {t('Recording.LIVE')}
      </Text>
      <View style={[styles.block, { top }, isPortrait ? styles.atRight : { left }]}>
        {connectedTrainerName !== '' && (
          <Text numberOfLines={1} style={[text.subtitle, styles.words]}>
            {connectedTrainerName}
          </Text>
        )}
        <View style={styles.row}>
          <Clocks {...times} />
          <Touchable accessibilityLabel={t('Training.SWITCH_CAMERA')} onPress={switchCamera} style={styles.camera}>
            <Icon path={TrainingImages.cameraSwitch} color={colors.white} />
          </Touchable>
        </View>
      </View>
    </View>
  );
};

const Clocks = ({ isRecording, lessonStartedAt, recordingStartedAt }: Times) => {
  const [now, setNow] = useState(Date.now);
  useInterval(() => setNow(Date.now()), 1000);
  const since = (start: number) => dayjs.utc(Math.max(now - start, 0)).format('mm:ss');
  return (
    <>
      {isRecording && <View style={styles.dot} />}
      <Text accessibilityRole="timer" style={[text.body, styles.words]}>
        {isRecording ? `${since(recordingStartedAt)} / ${since(lessonStartedAt)}` : since(lessonStartedAt)}
      </Text>
    </>
  );
};

const styles = StyleSheet.create({
  live: {
    position: 'absolute',
    paddingHorizontal: space.medium,
    paddingVertical: space.xSmall,
    borderRadius: radius.small,
    overflow: 'hidden',
    backgroundColor: colors.red,
    color: colors.white,
    fontFamily: font.BOLD,
    fontSize: font.small,
  },
  block: { position: 'absolute', maxWidth: '65%', alignItems: 'flex-start', gap: space.xSmall },
  atRight: { right: space.large, alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  words: {
    color: colors.white,
    fontVariant: ['tabular-nums'],
    paddingHorizontal: space.small,
    paddingVertical: 2,
    borderRadius: radius.small,
    overflow: 'hidden',
    backgroundColor: GROUND,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.red },
  camera: {
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: GROUND,
  },
});

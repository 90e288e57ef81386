import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { useObservablePart, useObservableValue } from '@/components/hooks/useObservableValue';
import { Icon, wifiIcon } from '@/components/icons';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { mute, switchCamera } from '@/state/live-lesson';
import { TrainingImages } from '../TrainingImages';
import type { Measuring } from './measuring';
import { audioQuality, videoQuality } from './preCallQualityGrades';

type Props = { measuring: Measuring };

export const CheckRows = ({ measuring }: Props) => {
  const dispatch = useAppDispatch();
  const publishAudio = useAppSelector((state) => state.training.publishAudio);
  return (
    <View>
      <View style={styles.row}>
        <Icon path={publishAudio ? TrainingImages.unmutedImage : TrainingImages.mutedImage} color={colors.white} />
        <Label text={t('Training.MICROPHONE')}>
          <LevelBar measuring={measuring} isOn={publishAudio} />
        </Label>
        <RowButton
          text={t(publishAudio ? 'Training.MUTE' : 'Training.UNMUTE')}
          onPress={() => dispatch(mute(!publishAudio))}
        />
      </View>
      <View style={styles.row}>
        <Icon path={TrainingImages.cameraSwitch} color={colors.white} />
        <Label text={t('Training.CAMERA')} />
        <RowButton text={t('Training.SWITCH')} onPress={() => dispatch(switchCamera())} />
      </View>
      <View style={styles.row}>
        <CachedImage source={wifiIcon} resizeMode="contain" tintColor={colors.white} style={styles.icon} />
        <Label text={t('Training.CONNECTIVITY_TEST')} />
        <Grades measuring={measuring} />
      </View>
    </View>
  );
};

const Label = ({ text: label, children }: { text: string; children?: ReactNode }) => (
  <View style={styles.middle}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
);

const RowButton = ({ text: label, onPress }: { text: string; onPress(): void }) => (
  <Touchable onPress={onPress} style={styles.button}>
    <Text style={styles.buttonText}>{label}</Text>
  </Touchable>
);

const LevelBar = ({ measuring, isOn }: Props & { isOn: boolean }) => {
  const level = useObservablePart(measuring.level, (heard) => (isOn ? Math.round(heard) : 0));
  return (
    <View
      accessible
      role="meter"
      aria-label={t('Training.MICROPHONE')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={level}
      style={styles.bar}
    >
      <View style={[styles.level, { width: `${level}%` }]} />
    </View>
  );
};

const Grades = ({ measuring }: Props) => {
  const { video, audio } = useObservableValue(measuring.stats);
  return (
    <View style={styles.grades}>
      <Text style={styles.grade}>{`${t('Activity.VIDEO')}: ${videoQuality(video)}`}</Text>
      <Text style={styles.grade}>{`${t('Activity.AUDIO')}: ${audioQuality(audio)}`}</Text>
    </View>
  );
};

const END_WIDTH = 108;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.small, minHeight: TOUCH_SIZE + space.medium },
  icon: { width: 24, height: 24 },
  middle: { flex: 1, gap: space.xSmall },
  label: { ...text.body, color: colors.white },
  bar: {
    width: 140,
    maxWidth: '100%',
    height: 10,
    borderWidth: 1,
    borderColor: colors.white60,
    borderRadius: radius.pill,
    overflow: 'hidden',
  },
  level: { height: '100%', backgroundColor: '#148cF0' },
  button: {
    minWidth: END_WIDTH,
    minHeight: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.medium,
    borderRadius: radius.pill,
    backgroundColor: colors.white20,
  },
  buttonText: { ...text.label, fontFamily: font.BOLD, color: colors.white },
  grades: { minWidth: END_WIDTH },
  grade: { ...text.label, color: colors.white },
});

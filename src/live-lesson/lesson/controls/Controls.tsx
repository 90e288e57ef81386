import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { LinearGradient } from '@/platform/linear-gradient';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { TrainingImages } from '../../TrainingImages';
import { CONTROL_SIZE, GROUND, lessonStyles, useIsPortrait } from '../lessonLook';
import { MuteButton } from './MuteButton';
import { RecordingErrorOverlay } from './RecordingErrorOverlay';

/** Where a control's middle lies, as a share of the bar from its left or lower end. */
export const PLACES = { microphoneWithVideo: 3 / 8, microphoneAlone: 1 / 6, record: 7 / 8 };

export type VideoControls = {
  changeMode?(): void;
  startRecording?(): void;
  stopRecording?(): void;
  isRecording?: boolean;
  hasError?: boolean;
  disableRecording?: boolean;
};

type Props = VideoControls & {
  isMuted: boolean;
  /** Is told whether the microphone shall be on. */
  mute(value: boolean): void;
  pause(): void;
};

export const Controls = (props: Props) => {
  const { isMuted, mute, pause, changeMode, startRecording, stopRecording } = props;
  const { isRecording = false, hasError = false, disableRecording = false } = props;
  const isPortrait = useIsPortrait();
  const { bottom, right } = useSafeAreaInsets();

  return (
    <View style={lessonStyles.layer}>
      <LinearGradient
        colors={['transparent', 'rgba(0,0,0,0.4)']}
        locations={[0.84, 1]}
        start={{ x: 0, y: 0 }}
        end={isPortrait ? { x: 0, y: 1 } : { x: 1, y: 0 }}
        style={styles.shade}
      />
      {hasError && <RecordingErrorOverlay />}
      <View style={isPortrait ? [styles.row, { bottom }] : [styles.column, { right }]}>
        {changeMode && (
          <Control label={t('Training.SWITCH_VIEW')} image={TrainingImages.changeModeImage} onPress={changeMode} />
        )}
        <MuteButton isMuted={isMuted} onToggleMuted={() => mute(isMuted)} style={styles.slot} />
        <Control label={t('AudioFeedback.PAUSE')} image={TrainingImages.pauseImage} onPress={pause} />
        {startRecording && !disableRecording ? (
          <Control
            label={t(isRecording ? 'Training.STOP_RECORDING' : 'AudioFeedback.RECORD')}
            image={isRecording ? TrainingImages.stopImage : TrainingImages.recordingOn}
            color={colors.red}
            onPress={() => (isRecording ? stopRecording : startRecording)?.()}
          />
        ) : (
          <View style={styles.slot} />
        )}
      </View>
    </View>
  );
};

type ControlProps = { label: string; image: string; color?: string; onPress(): void };

const Control = ({ label, image, color, onPress }: ControlProps) => (
  <Touchable accessibilityLabel={label} onPress={() => onPress()} style={styles.slot}>
    <View style={[styles.disc, color !== undefined && styles.whiteDisc]}>
      <Icon path={image} size={48} color={color ?? colors.white} />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  row: { position: 'absolute', left: 0, right: 0, height: CONTROL_SIZE, flexDirection: 'row' },
  column: { position: 'absolute', top: 0, bottom: 0, width: CONTROL_SIZE, flexDirection: 'column-reverse' },
  slot: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  disc: { borderRadius: 24, backgroundColor: GROUND },
  whiteDisc: { backgroundColor: colors.white },
});

/*
 * Shows the recorder's buttons, time and tip for its present status. The status is first turned
 * into plain data, up to three controls and a tip, which is then drawn in three cells of equal
 * width. Nothing here remembers the status: a press calls one of the parent's callbacks, and the
 * buttons change when a new recordingStatus comes in.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { useObservableValue } from '@/components/hooks/useObservableValue';
import { Icon } from '@/components/icons/Icon';
import { formatDurationSecondsToHhMmSs } from '@/core/format';
import { type TextKey, t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { TrainingImages } from '@/live-lesson/TrainingImages';
import { RecordingStatus, type VoiceRecorder } from './voiceRecorder';

/**
 * Also the height of the row, so nothing moves when the middle button is drawn at the smaller
 * TOUCH_SIZE.
 */
const RECORD_BUTTON_SIZE = 72;

type Props = {
  recordingStatus: RecordingStatus;
  onStart(): void;
  onPause(): void;
  onStop(): void;
  onStartPlaybackRecording(): void;
  onPausePlaybackRecording(): void;
  onDiscardRecording(): void;
  /**
   * An observable and not a number, so that the passing seconds don't have to come through props.
   */
  time: VoiceRecorder['time'];
  /**
   * In seconds. With 0 the timer is left out.
   */
  maxTime: number;
};

type Control = { label: TextKey; image: string; onPress(): void; color?: string; size?: number };
type Layout = { left?: Control; middle: Control; right?: Control; tip?: TextKey };

/**
 * Builds the controls that several statuses share, then picks from them by status. A control
 * without a size is drawn at TOUCH_SIZE.
 */
const layoutOf = (props: Props): Layout => {
  const { recordingOn, recordingOff, stopImage, playImage, cancelImage } = TrainingImages;
  const large = { size: RECORD_BUTTON_SIZE };
  const record: Control = {
    ...large,
    label: 'AudioFeedback.RECORD',
    image: recordingOn,
    color: colors.red,
    onPress: props.onStart,
  };
  const pause: Control = { label: 'AudioFeedback.PAUSE', image: recordingOff, onPress: props.onPause };
  const stop: Control = { label: 'AudioFeedback.STOP', image: stopImage, onPress: props.onStop };
  // Common to a finished recording and its playback: both offer to discard it. The const assertion
  // keeps the texts literal, as the TextKey type needs.
  const saved = {
    left: { label: 'AudioFeedback.DISCARD', image: cancelImage, onPress: props.onDiscardRecording },
    tip: 'AudioFeedback.TAP_TO_RESTART_RECORDING',
  } as const;

  switch (props.recordingStatus) {
    case RecordingStatus.NOT_STARTED_YET:
      return { middle: record, tip: 'AudioFeedback.TAP_TO_START_RECORDING' };
    case RecordingStatus.RECORDING:
      // The same pause control as in playback, but large and green. It is the one layout without a
      // tip.
      return { middle: { ...pause, ...large, color: colors.tovanikGreen }, right: stop };
    case RecordingStatus.PAUSED:
      return { middle: record, right: stop, tip: 'AudioFeedback.TAP_TO_CONTINUE_RECORDING' };
    case RecordingStatus.PLAYBACK_RECORDING:
      // Spreads pause for its look but replaces its onPress: the plain one would pause the
      // recorder, not the playback.
      return { ...saved, middle: { ...pause, onPress: props.onPausePlaybackRecording } };
    // Whatever status is not named above counts as a saved recording, ready to be played or
    // discarded. A status added later would land here too, without a type error.
    default:
      return {
        ...saved,
        middle: { label: 'AudioFeedback.PLAY', image: playImage, onPress: props.onStartPlaybackRecording },
      };
  }
};

export const RecordControls = (props: Props) => {
  const { left, middle, right, tip } = layoutOf(props);
  return (
    <View style={styles.controls}>
      <View style={styles.row}>
        <Cell control={left} />
        <Cell control={middle} />
        <Cell control={right} />
      </View>
      {props.maxTime > 0 && <Timer time={props.time} maxTime={props.maxTime} />}
      <Text style={styles.tip} aria-live="polite">
        {tip && t(tip)}
      </Text>
    </View>
  );
};

/**
 * An empty cell still takes its third of the row, which keeps the middle button centred. The extra
 * arrow function keeps the press event from reaching the callback.
 */
const Cell = ({ control }: { control?: Control }) => (
  <View style={styles.cell}>
    {control && (
      <Touchable accessibilityLabel={t(control.label)} onPress={() => control.onPress()}>
        <Icon path={control.image} size={control.size ?? TOUCH_SIZE} color={control.color} />
      </Touchable>
    )}
  </View>
);

/**
 * Subscribes to the time on its own, so a tick redraws this text and leaves the buttons alone.
 */
const Timer = ({ time, maxTime }: Pick<Props, 'time' | 'maxTime'>) => {
  const seconds = useObservableValue(time);
  // Red from the moment the maximum is reached: with a maxTime of 90, 89 is still plain and 90 is
  // red. It is only a signal, and nothing here stops the recording.
  return (
    <Text accessibilityRole="timer" style={[styles.timer, seconds >= maxTime && styles.overTime]}>
      {`${formatDurationSecondsToHhMmSs(seconds)} / ${formatDurationSecondsToHhMmSs(maxTime)}`}
    </Text>
  );
};

const styles = StyleSheet.create({
  controls: { alignItems: 'center', gap: space.xSmall },
  row: { flexDirection: 'row', width: '100%', maxWidth: 600, height: RECORD_BUTTON_SIZE },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  timer: { ...text.subtitle, fontVariant: ['tabular-nums'] },
  overTime: { color: colors.red },
  // Two lines high whatever it says, so that the form below stands still.
  tip: { ...text.label, maxWidth: 300, minHeight: 36, textAlign: 'center' },
});

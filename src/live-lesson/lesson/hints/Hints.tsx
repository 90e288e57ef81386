import { useState } from 'react';
import { t } from '@/core/i18n';
import { useAppSelector } from '@/state/hooks';
import { PLACES } from '../controls/Controls';
import { HintBubble } from './HintBubble';

type Props = {
  isCovered: boolean;
  microphonePlace: number;
  canRecord?: boolean;
};

/** One at a time, each until it is tapped away. That of being muted comes back with every muting. */
export const Hints = ({ isCovered, microphonePlace, canRecord = false }: Props) => {
  const publishAudio = useAppSelector(({ training }) => training.publishAudio);
  const isRecording = useAppSelector(({ training }) => training.isRecording);
  const [isRecordingDue, setIsRecordingDue] = useState(canRecord);
  const [isHoldDue, setIsHoldDue] = useState(true);
  const [hasSeenMuted, setHasSeenMuted] = useState(false);
  if (publishAudio && hasSeenMuted) setHasSeenMuted(false);
  // The red button would now end the recording.
  if (isRecording && isRecordingDue) setIsRecordingDue(false);

  if (isCovered) return null;
  if (isRecordingDue) {
    return <RecordingPopUp onClose={() => setIsRecordingDue(false)} />;
  }
  if (isHoldDue) {
    const message = t('Training.HOLD_TO_MUTE_OR_UNMUTE');
    return <HintBubble message={message} place={microphonePlace} onClose={() => setIsHoldDue(false)} />;
  }
  if (publishAudio || hasSeenMuted) return null;
  return (
    <HintBubble message={t('Training.YOU_ARE_MUTED')} place={microphonePlace} onClose={() => setHasSeenMuted(true)} />
  );
};

const RecordingPopUp = ({ onClose }: { onClose(): void }) => (
  <HintBubble message={t('Training.TO_RECORD_THE_SESSION')} place={PLACES.record} onClose={onClose} />
);

/*
 * Takes the written part of the feedback and hands it over when the button is pressed. Until then
 * the text lives here, so typing doesn't redraw the video above. Empty text is passed on like any
 * other.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { space } from '@/components/design';
import { FreeTextInput } from '@/components/inputs/FreeTextInput';
import { t } from '@/core/i18n';

/**
 * hasRecording changes only the wording of the button.
 */
type Props = { hasRecording: boolean; isSending: boolean; onSend(feedbackText: string): void };

export const FeedbackForm = ({ hasRecording, isSending, onSend }: Props) => {
  const [feedbackText, setFeedbackText] = useState('');
  return (
    <View style={styles.form}>
      <FreeTextInput
        label={t('Activity.FEEDBACK')}
        placeholder={t('Activity.FEEDBACK_TEMPLATE')}
        value={feedbackText}
        onValueChange={setFeedbackText}
        style={styles.input}
      />
      <Btn
        text={t(hasRecording ? 'AudioFeedback.FINISH_AUDIO_RECORDING' : 'AudioFeedback.FINISH_WITHOUT_AUDIO')}
        disabled={isSending}
        onPress={() => onSend(feedbackText)}
      />
    </View>
  );
};

/**
 * The auto margin takes up the spare height above the form and so pushes it to the bottom.
 */
const styles = StyleSheet.create({
  form: { marginTop: 'auto', gap: space.large },
  input: { height: 150 },
});

import { StyleSheet, View } from 'react-native';
import { FieldError } from '@/components/inputs/FieldError';
import { FreeTextInput } from '@/components/inputs/FreeTextInput';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { formLook } from './formLook';

const MESSAGE_LENGTH = 255;

type Props = {
  value: string | null | undefined;
  onChange: (text: string) => void;
  /** For a row of a list. */
  isLow?: boolean;
};

export const FeedbackField = ({ value, onChange, isLow, error }: Props & { error?: string }) => (
  <View>
    <FreeTextInput
      label={t('Invoice.FEEDBACK')}
      placeholder={t('Invoice.FEEDBACK_BULLETS')}
      value={value ?? ''}
      onValueChange={onChange}
      style={[styles.box, isLow && styles.lowFeedback, error ? formLook.faultyField : null]}
    />
    <FieldError error={error} />
  </View>
);

export const MessageField = ({ value, onChange, isLow, label }: Props & { label?: string }) => (
  <FreeTextInput
    label={label ?? t('Invoice.INVOICE_MESSAGE')}
    placeholder={t(isLow ? 'Invoice.INVOICE_MESSAGE_PLACEHOLDER_ONELINE' : 'Invoice.INVOICE_MESSAGE_PLACEHOLDER')}
    maxLength={MESSAGE_LENGTH}
    value={value ?? ''}
    onValueChange={onChange}
    style={[styles.box, isLow && styles.lowMessage]}
  />
);

const styles = StyleSheet.create({
  box: { height: 140, borderColor: colors.tovanikGreen, borderBottomColor: colors.tovanikGreen },
  // The four lines of its placeholder.
  lowFeedback: { height: 110 },
  lowMessage: { height: 68 },
});

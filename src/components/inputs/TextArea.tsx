import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n';
import { FreeTextInput, type FreeTextInputProps } from './FreeTextInput';

type Props = Omit<FreeTextInputProps, 'label' | 'onValueChange'> & { onChange: (text: string) => void };

/** The message that goes with a booking. */
export const TextArea = ({ onChange, style, ...rest }: Props) => (
  <FreeTextInput label={t('Book.MESSAGE')} onValueChange={onChange} {...rest} style={[styles.box, style]} />
);

const styles = StyleSheet.create({ box: { height: 150 } });

import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { AutoExpandingTextInput } from '@/components/inputs/AutoExpandingTextInput';
import { Input } from '@/components/inputs/Input';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CancelDialog } from './CancelDialog';
import { Dialog } from './Dialog';
import { DialogButton, DialogButtons } from './DialogButton';

const MOST_LINES = 10;

type Props = {
  title?: string;
  message?: string;
  initialValue?: string | null;
  okText: string;
  /** The field grows, and the return key breaks the line in place of confirming. */
  multiline?: boolean;
  onConfirm(text: string): void;
  onCancel(): void;
};

/** Asks for one text and hands it on as typed, an empty one too. */
export const TextPromptDialog = ({ title, message, initialValue, okText, multiline, onConfirm, onCancel }: Props) => {
  const [value, setValue] = useState(initialValue ?? '');
  const confirm = () => onConfirm(value);
  const field = {
    value,
    onChange: setValue,
    autoFocus: true,
    selectTextOnFocus: true,
    autoCapitalize: 'sentences',
    accessibilityLabel: message ?? title,
    style: styles.field,
  } as const;
  return (
    <CancelDialog onCancel={onCancel}>
      <Dialog.Title text={title} />
      <Dialog.Message text={message} />
      {multiline ? (
        <AutoExpandingTextInput {...field} numberOfLines={MOST_LINES} />
      ) : (
        <Input {...field} returnKeyType="done" onSubmitEditing={confirm} />
      )}
      <DialogButtons>
        <DialogButton look="outlined" text={t('General.CANCEL')} onPress={onCancel} />
        <DialogButton text={okText} onPress={confirm} />
      </DialogButtons>
    </CancelDialog>
  );
};

const styles = StyleSheet.create({
  field: {
    marginTop: space.large,
    paddingVertical: space.xSmall,
    borderBottomColor: colors.tovanikGreen,
    fontFamily: font.REGULAR,
    fontSize: font.xNormal,
  },
});

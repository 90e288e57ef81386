import type { ReactNode, RefObject } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { space } from '@/components/design';
import { FieldError } from '@/components/inputs/FieldError';
import { Input, type InputProps } from '@/components/inputs/Input';
import { colors } from '@/core/theme';

export type TextRowProps = Omit<InputProps, 'style' | 'styleContainer'> & {
  /** The message under the field, whose line turns red. */
  error?: string;
  /** A red line without a message. */
  isRefused?: boolean;
  /** The return key leads there; without one it closes the keyboard. */
  nextField?: RefObject<Pick<TextInput, 'focus'> | null>;
  /** Stands at the right end. */
  accessory?: ReactNode;
};

export const TextRow = ({ error, isRefused = false, nextField, accessory, editable = true, ...rest }: TextRowProps) => {
  const isInvalid = isRefused || Boolean(error);
  return (
    <View>
      <Input
        returnKeyType={nextField ? 'next' : 'done'}
        submitBehavior={nextField ? 'submit' : 'blurAndSubmit'}
        onSubmitEditing={() => nextField?.current?.focus()}
        placeholderTextColor={colors.steelGray}
        {...rest}
        editable={editable}
        aria-invalid={isInvalid}
        style={[
          styles.field,
          accessory ? styles.besideAccessory : null,
          !editable && styles.locked,
          isInvalid && styles.invalid,
        ]}
      />
      {accessory ? <View style={styles.accessory}>{accessory}</View> : null}
      <FieldError error={error} style={styles.error} />
    </View>
  );
};

const HEIGHT = 52;

const styles = StyleSheet.create({
  field: { height: HEIGHT, borderBottomColor: colors.mintGreen },
  besideAccessory: { paddingRight: 44 },
  locked: { color: colors.slateGray },
  invalid: { borderBottomColor: colors.red },
  accessory: {
    position: 'absolute',
    top: 0,
    right: 0,
    height: HEIGHT,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  error: { marginBottom: space.small },
});

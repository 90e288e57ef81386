import { mdiEyeOffOutline, mdiEyeOutline } from '@mdi/js';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { TOUCH_SIZE } from '@/components/design';
import { t } from '@/core/i18n/first';
import { colors } from '@/core/theme';
import { FieldError } from './FieldError';
import { Input, type InputProps } from './Input';

type Props = Omit<InputProps, 'secureTextEntry' | 'multiline'> & {
  /** Shown under the field, whose line turns red. */
  error?: string;
  eyeColor?: string;
};

/** Hidden when it is first shown; the eye at its end shows and hides what was typed. */
export const PasswordInput = ({ error, eyeColor = colors.slateGray, style, styleContainer, ...rest }: Props) => {
  const [isRevealed, setRevealed] = useState(false);
  return (
    <View style={[styles.container, styleContainer]}>
      <View>
        <Input
          autoCorrect={false}
          spellCheck={false}
          textContentType="password"
          autoComplete="current-password"
          {...rest}
          secureTextEntry={!isRevealed}
          aria-invalid={Boolean(error)}
          style={[styles.field, style, error ? styles.invalid : null]}
        />
        <IconButton
          path={isRevealed ? mdiEyeOffOutline : mdiEyeOutline}
          color={eyeColor}
          accessibilityRole="switch"
          accessibilityLabel={t('General.SHOW_PASSWORD')}
          aria-checked={isRevealed}
          onPress={() => setRevealed(!isRevealed)}
          style={styles.eye}
        />
      </View>
      <FieldError error={error} />
    </View>
  );
};

const styles = StyleSheet.create({
  container: { width: '100%' },
  field: { height: TOUCH_SIZE, paddingRight: TOUCH_SIZE, borderBottomColor: colors.softGreen },
  invalid: { borderBottomColor: colors.red },
  eye: { position: 'absolute', top: 0, right: -10, bottom: 0, height: 'auto' },
});

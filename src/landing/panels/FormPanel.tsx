import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { space } from '@/components/design';
import { keyboard } from '@/platform/keyboard';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { FormContainer } from './FormContainer';

type Props = { onBackPress: () => void; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A panel to write in. */
export const FormPanel = ({ onBackPress, style, children }: Props) => (
  <FormContainer showBackButton onBackPress={onBackPress}>
    <KeyboardScrollView
      {...keyboard.closeByDrag}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, style]}
    >
      {children}
    </KeyboardScrollView>
  </FormContainer>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, width: '100%', maxWidth: 440, alignSelf: 'center', paddingHorizontal: space.xLarge },
});

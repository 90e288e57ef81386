import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { TickBox } from '@/components/buttons/TickBox';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text as textStyles } from '@/components/design';
import { ValidationError } from '@/components/inputs';
import { messageOf } from '../steps/formFields';

type Consent = 'privacyPolicy' | 'newsLetter';

type Props = {
  field: Consent;
  values: Record<Consent, boolean>;
  touched: { [field in Consent]?: boolean };
  errors: { [field in Consent]?: string };
  setFieldValue: (name: string, value: boolean) => unknown;
  /** Runs after each press. */
  additionalEvent?: () => void;
  text: ReactNode;
  /** What the text says, for screen readers. */
  label: string;
  style?: StyleProp<ViewStyle>;
};

export const CheckboxLine = ({
  field,
  values,
  touched,
  errors,
  setFieldValue,
  additionalEvent,
  text,
  label,
  style,
}: Props) => {
  const error = messageOf({ touched, errors }, field);
  const toggle = () => {
    setFieldValue(field, !values[field]);
    additionalEvent?.();
  };
  return (
    <View style={[styles.row, style]}>
      <Touchable
        onPress={toggle}
        accessibilityRole="checkbox"
        aria-checked={values[field]}
        accessibilityLabel={label}
        style={styles.box}
      >
        <TickBox ticked={values[field]} />
      </Touchable>
      <View style={styles.words}>
        <Text onPress={toggle} suppressHighlighting style={styles.text}>
          {text}
        </Text>
        {error ? <ValidationError text={error} /> : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  // The box itself stands on the form's left edge.
  box: { width: TOUCH_SIZE, height: TOUCH_SIZE, marginLeft: -11, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: space.xSmall, paddingVertical: 13 },
  text: textStyles.label,
});

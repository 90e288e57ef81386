/*
 * Draws one yes-or-no field of the first-step form as a tick box, with the text and the field's
 * error beside it. The box and the text share `toggle`, so a press on either writes the opposite
 * value to the form and then passes it to `additionalEvent`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { TickBox } from '@/components/buttons/TickBox';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text as textStyles } from '@/components/design';
import { FieldError } from '@/components/inputs/FieldError';
import { Field } from '@/components/inputs/form';
import type { FirstStepForm } from './firstStepForm';

type Props = {
  form: FirstStepForm;
  /**
   * Limited to the form's boolean fields, because `toggle` simply negates what the field holds.
   */
  field: 'privacyPolicy' | 'newsLetter';
  /** Runs after each press. */
  additionalEvent?: (isTicked: boolean) => void;
  /**
   * May hold nested links, which is why the plain words for screen readers come separately in
   * `label`.
   */
  text: ReactNode;
  /** What the text says, for screen readers. */
  label: string;
  style?: StyleProp<ViewStyle>;
};

export const CheckboxLine = ({ form, field, additionalEvent, text, label, style }: Props) => (
  <Field form={form} name={field}>
    {({ value, fault, onChange }) => {
      // `value` belongs to the current render and does not change between the two calls, so both
      // get the same answer: an unticked box sends true to the form and true to the event.
      const toggle = () => {
        onChange(!value);
        additionalEvent?.(!value);
      };
      return (
        <View style={[styles.row, style]}>
          <Touchable
            onPress={toggle}
            accessibilityRole="checkbox"
            aria-checked={value}
            accessibilityLabel={label}
            style={styles.box}
          >
            <TickBox ticked={value} />
          </Touchable>
          <View style={styles.words}>
            <Text onPress={toggle} suppressHighlighting style={styles.text}>
              {text}
            </Text>
            <FieldError error={fault} style={styles.error} />
          </View>
        </View>
      );
    }}
  </Field>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  // The box itself stands on the form's left edge.
  box: { width: TOUCH_SIZE, height: TOUCH_SIZE, marginLeft: -11, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: space.xSmall, paddingVertical: 13 },
  text: textStyles.label,
  error: { marginTop: 0 },
});

import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native';

type Props = TextInputProps & { ref?: Ref<TextInput> };

const SelfSizingTextInput = ({ style, ...rest }: Props) => <TextInput {...rest} style={[style, styles.selfSizing]} />;

const fitHeight = (field: unknown) => {
  if (!(field instanceof HTMLTextAreaElement)) return;
  // The height of the text alone shows only in a field that isn't higher.
  field.style.height = '0';
  const border = field.offsetHeight - field.clientHeight;
  field.style.height = `${field.scrollHeight + border}px`;
};

/** Lays the page out several times for each letter. Can go when all browsers know `field-sizing`. */
const MeasuredTextInput = ({ ref, onChangeText, ...rest }: Props) => {
  const field = useRef<TextInput>(null);
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => field.current);
  useLayoutEffect(() => fitHeight(field.current));
  return (
    <TextInput
      {...rest}
      ref={field}
      onChangeText={(text) => {
        fitHeight(field.current);
        onChangeText?.(text);
      }}
    />
  );
};

/** A text field whose height follows its lines, up to its `maxHeight`. */
export const GrowingTextInput = globalThis.CSS?.supports?.('field-sizing', 'content')
  ? SelfSizingTextInput
  : MeasuredTextInput;

const styles = StyleSheet.create({ selfSizing: { fieldSizing: 'content', height: 'auto' } as TextStyle });

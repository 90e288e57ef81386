import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

const fitHeight = (field: unknown) => {
  if (!(field instanceof HTMLTextAreaElement)) return;
  // The height of the text alone shows only in a field that isn't higher.
  field.style.height = '0';
  const border = field.offsetHeight - field.clientHeight;
  field.style.height = `${field.scrollHeight + border}px`;
};

/** A text field whose height follows its lines, up to its `maxHeight`: a browser's own keeps its height. */
export const GrowingTextInput = ({ ref, onChangeText, ...rest }: TextInputProps & { ref?: Ref<TextInput> }) => {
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

import { type ComponentPropsWithRef, useLayoutEffect, useState } from 'react';
import { TextInput } from 'react-native';

/**
 * A text field whose height follows its lines, up to its `maxHeight`. An element of its own, since only there does the
 * build write in the app's fixed text size.
 */
export const GrowingTextInput = ({ onChangeText, ...rest }: ComponentPropsWithRef<typeof TextInput>) => {
  const { value } = rest;
  const [measured, setMeasured] = useState(value);
  useLayoutEffect(() => setMeasured(value), [value]);
  return (
    <TextInput
      {...rest}
      onChangeText={(typed) => {
        setMeasured(typed);
        onChangeText?.(typed);
      }}
      // An iPhone gives the field the height of a text that wasn't typed only when something else of it changes next.
      nativeID={value === measured ? undefined : 'unmeasured'}
    />
  );
};

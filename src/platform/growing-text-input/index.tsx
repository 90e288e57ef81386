import type { ComponentPropsWithRef } from 'react';
import { TextInput } from 'react-native';

/**
 * A text field whose height follows its lines, up to its `maxHeight`. An element of its own, since only there does the
 * build write in the app's fixed text size.
 */
export const GrowingTextInput = (props: ComponentPropsWithRef<typeof TextInput>) => <TextInput {...props} />;

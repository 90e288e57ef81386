/** A text field whose height follows its lines, up to its `maxHeight`. */
export { TextInput as GrowingTextInput } from 'react-native';

/** A browser itself keeps the focused field above the keyboard. */
export { ScrollView as KeyboardScrollView } from 'react-native';

/** A phone measures covered screens too, and its screen readers go by where a row stands. */
export { View as RowFrame } from 'react-native';

export { type EdgeInsets, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';

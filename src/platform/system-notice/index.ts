import { Alert } from 'react-native';

/** An iPhone has no notice that goes by itself. */
export const showSystemNotice = (text: string) => Alert.alert(text);

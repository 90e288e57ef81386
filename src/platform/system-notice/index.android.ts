import { ToastAndroid } from 'react-native';

/** Android's short notice over the app, which goes by itself. */
export const showSystemNotice = (text: string) => ToastAndroid.show(text, ToastAndroid.LONG);

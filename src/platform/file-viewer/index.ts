import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import { startActivityWithFile } from './startActivityWithFile';

/** Android opens the app for this kind of file; an iPhone shows its preview among the ways to open it. */
export const fileViewer = {
  open: async (fileUrl: string): Promise<void> => {
    const file = new File(fileUrl.replace(/^\//, 'file:///'));
    if (Platform.OS !== 'android') return shareAsync(file.uri);
    await startActivityWithFile('android.intent.action.VIEW', file, { type: file.type || '*/*' });
  },
};

import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';

const GRANT_READ_PERMISSION = 1;

/** Android opens the app for this kind of file; an iPhone shows its preview among the ways to open it. */
export const fileViewer = {
  open: async (fileUrl: string): Promise<void> => {
    const file = new File(fileUrl.replace(/^\//, 'file:///'));
    if (Platform.OS !== 'android') return shareAsync(file.uri);
    await startActivityAsync('android.intent.action.VIEW', {
      data: file.contentUri,
      type: file.type || '*/*',
      flags: GRANT_READ_PERMISSION,
    });
  },
};

import { Share as NativeShare, Platform } from 'react-native';
import type { Share, Shared } from './contract';

export type { Share, Shared } from './contract';

/** Android's sheet takes a text only. */
const asText = ({ message, url }: Shared) => [message, url].filter(Boolean).join('\n');

export const share: Share = {
  open: async (content) => {
    const { title, message = '', url = '' } = content;
    const shared = Platform.OS === 'android' ? { title, message: asText(content) } : { title, message, url };
    const { action, activityType } = await NativeShare.share(shared, { dialogTitle: title });
    return { isShared: action === NativeShare.sharedAction, activityType };
  },
};

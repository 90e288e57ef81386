import { Share as NativeShare, Platform } from 'react-native';
import { untilInFront } from '../app-state/whenInFront';
import type { Share, Shared } from './contract';

/** Android's sheet takes a text only. */
const asText = ({ message, url }: Shared) => [message, url].filter(Boolean).join('\n');

const PUBLIC_AND_ARCHIVES = [
  'com.apple.UIKit.activity.PostToFacebook',
  'com.apple.UIKit.activity.PostToTwitter',
  'com.apple.UIKit.activity.PostToVimeo',
  'com.apple.UIKit.activity.PostToFlickr',
  'com.apple.UIKit.activity.AddToReadingList',
  'com.apple.CloudDocsUI.AddToiCloudDrive',
  'com.linkedin.LinkedIn.ShareExtension',
];

export const share: Share = {
  open: async (content, { isPersonal = false } = {}) => {
    const { title, message = '', url } = content;
    const shared = Platform.OS === 'android' ? { title, message: asText(content) } : { title, message, url };
    const excludedActivityTypes = isPersonal ? PUBLIC_AND_ARCHIVES : undefined;
    // The link to share may come while the person looks elsewhere, where an iPhone shows no sheet and gives no answer.
    await untilInFront();
    const { action, activityType } = await NativeShare.share(shared, { dialogTitle: title, excludedActivityTypes });
    return { isShared: action === NativeShare.sharedAction, activityType };
  },
};

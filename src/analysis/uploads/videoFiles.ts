import { files } from '@/platform/files';
import { UPLOAD_FOLDER_NAME, UploadConstants } from './UploadConstants';

const clipNameOf = (uri: string) => uri.split(`/${UPLOAD_FOLDER_NAME}/`)[1];

/** Recorded in the app; any other video is the picker's copy of one in the library. */
export const isClip = (uri: string) => clipNameOf(uri) !== undefined;

/** An iPhone moves the app's folders with each update, and a browser gives a picked file a new address in each run. */
export const presentAddressOf = async (uri: string) =>
  isClip(uri) ? `file://${UploadConstants.WORKING_DIRECTORY}/${clipNameOf(uri)}` : ((await files.reopen(uri)) ?? uri);

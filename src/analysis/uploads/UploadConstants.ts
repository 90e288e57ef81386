import { storedFiles } from '@/platform/stored-files';

export const UPLOAD_FOLDER_NAME = 'background-uploads';

export const UploadConstants = {
  get WORKING_DIRECTORY() {
    return `${storedFiles.documentsFolder()}/${UPLOAD_FOLDER_NAME}`;
  },
  /** Further tries after unexpected failures. */
  MAX_UPLOADING_ATTEMPTS: 3,
  NETWORK_TIMEOUT_MILLIS: 15_000,
  /** For a video over which the server fails again and again. */
  LONGEST_WAIT_MILLIS: 15 * 60_000,
  /** The storage takes a link for some minutes only. */
  SHORTEST_LINK_LIFE_MILLIS: 5 * 60_000,
};

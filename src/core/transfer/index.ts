import { device } from '@/platform/device';

export { openFile } from './openFile';
export type { TransferProgress } from './progress';
export { uploadToStorageLink } from './storageLink';
export { downloadFileWithProgress, extensionOf, uploadFileWithProgress } from './transfer';
export { uploadFileWithProgressActionCreator } from './uploadStep';

export const packageManifest = { version: device.appVersion };

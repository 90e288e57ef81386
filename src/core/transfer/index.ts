import { device } from '@/platform/device';

export type { TransferTask, UploadAnswer } from '@/platform/transfer';
export { openFile } from './openFile';
export type { DownloadProgress, TransferProgress } from './progress';
export { putToStorageLink, uploadToStorageLink } from './storageLink';
export { downloadFileWithProgress, extensionOf, type FileUpload, uploadFileWithProgress } from './transfer';
export { uploadFileWithProgressActionCreator } from './uploadStep';

export const packageManifest = { version: device.appVersion };

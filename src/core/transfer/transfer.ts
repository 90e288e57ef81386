import { TokenStore } from '@/core/api/tokens/TokenStore';
import { type DownloadRequest, transfer, type UploadRequest } from '@/platform/transfer';
import { holdFile } from './heldFiles';
import { createProgressMeter, type DownloadProgress, type TransferProgress } from './progress';

export type FileUpload = Omit<UploadRequest, 'onProgress'> & { onProgress?: (progress: TransferProgress) => void };

/** Settles with the answer whatever its status is: the caller knows which one means success. */
export const uploadFileWithProgress = ({ onProgress, ...request }: FileUpload) => {
  const measure = createProgressMeter();
  const upload = transfer.upload({
    ...request,
    onProgress: ({ sent, total }) => {
      const { speedKbps, ...course } = measure(sent, total);
      onProgress?.({ ...course, uploadSpeedKbps: speedKbps });
    },
  });
  const release = holdFile(request.fileUrl);
  upload.then(release, release);
  return Object.assign(TokenStore.keepFromNextPerson(upload), { cancel: upload.cancel });
};

/** Letters and digits at the end of the address's path; anything else could lead out of the file cache. */
export const extensionOf = (url: string) => /\.([a-z\d]+)$/i.exec(url.split(/[?#]/, 1)[0] ?? '')?.[1] ?? '';

type FileDownload = Pick<DownloadRequest, 'isPatient'> & {
  downloadUrl: string;
  fallbackExtension?: string;
  onProgress?: (progress: DownloadProgress) => void;
};

export const downloadFileWithProgress = ({
  downloadUrl,
  fallbackExtension = '',
  isPatient,
  onProgress,
}: FileDownload) => {
  const measure = createProgressMeter();
  return transfer.download({
    url: downloadUrl,
    extension: extensionOf(downloadUrl) || fallbackExtension,
    isPatient,
    onProgress: ({ received, total }) => {
      const { speedKbps, ...course } = measure(received, total);
      onProgress?.({ ...course, downloadSpeedKbps: speedKbps });
    },
  });
};

import { TokenStore } from '@/core/api/tokens/TokenStore';
import { logUnhandled } from '@/core/log';
import type { TransferProgress } from './progress';
import { uploadFileWithProgress } from './transfer';

type StorageUpload<Link extends { uploadUrl: string }> = {
  fileUrl: string;
  contentType: string;
  /** Asks the server for a link that takes the file. */
  begin(): Promise<Link>;
  /** Tells the server that the file has arrived. */
  notify(link: Link): Promise<unknown>;
  /** Takes the server's record of the file away again when the file didn't arrive. */
  remove?(link: Link): Promise<unknown>;
  onProgress?(progress: TransferProgress): void;
  /** The storage has answered, well or not. */
  onAnswer?(status: number): void;
};

/** The storage confirms a stored file with 200 only. */
const putToStorageLink = async (
  uploadUrl: string,
  { fileUrl, contentType, onProgress, onAnswer }: Omit<StorageUpload<never>, 'begin' | 'notify' | 'remove'>,
): Promise<void> => {
  const headers = { 'Content-Type': contentType };
  const { status } = await uploadFileWithProgress({ httpMethod: 'PUT', uploadUrl, headers, fileUrl, onProgress });
  onAnswer?.(status);
  if (status !== 200) throw new Error('S3 returned not OK response.');
};

export const uploadToStorageLink = async <Link extends { uploadUrl: string }>(
  upload: StorageUpload<Link>,
): Promise<Link> => {
  const isSamePerson = TokenStore.rememberSignIn();
  const link = await upload.begin();
  try {
    await putToStorageLink(link.uploadUrl, upload);
    await upload.notify(link);
  } catch (error) {
    // The caller needs the first failure, not that of the clearing away.
    if (isSamePerson()) await upload.remove?.(link).catch(logUnhandled('uploadToStorageLink'));
    throw error;
  }
  return link;
};

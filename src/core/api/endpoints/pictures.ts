import { settings } from '@/core/settings';
import { type TransferProgress, uploadFileWithProgress } from '@/core/transfer';
import { appendFile } from '@/platform/form-file';
import { isRenewed, postForm } from '../client';
import { path } from '../query';
import type { PictureFile } from '../records';
import { TokenStore } from '../tokens/TokenStore';

/** The last segment of the address without its extension. */
const nameFromUri = (uri: string) => {
  const [, pathname] = /\/(.*\..*)/s.exec(uri) ?? [];
  return pathname?.split('/').at(-1)?.split('.')[0] || 'image.jpg';
};

export const uploadImage = async (uri: string, fileName?: string | null, type?: string | null) => {
  const form = new FormData();
  await appendFile(form, 'photo', uri, fileName || nameFromUri(uri), type || 'image/jpeg');
  return postForm<{ url: string }>('/files', form);
};

type ProgressOption = { onProgress?: (progress: TransferProgress) => void };

/** A header takes no letters beyond ASCII: the phone refuses to send them. */
const asHeaderValue = (name: string) => name.replace(/[^\x20-\x7e]+/g, encodeURIComponent);

const sendPicture = (url: string, { uri, fileName, type }: PictureFile, onProgress: ProgressOption['onProgress']) =>
  uploadFileWithProgress({
    httpMethod: 'PUT',
    uploadUrl: `${settings.apiUrl}${url}`,
    headers: {
      'Content-Type': type,
      'X-File-Name': asHeaderValue(fileName),
      Authorization: `Bearer ${TokenStore.getTokens().accessToken ?? ''}`,
    },
    fileUrl: uri,
    onProgress,
  });

const putPicture = async (...upload: Parameters<typeof sendPicture>) => {
  const isSamePerson = TokenStore.rememberSignIn();
  const version = TokenStore.getConcurrencyVersion();
  const answer = await sendPicture(...upload);
  return answer.status === 401 && (await isRenewed(version, isSamePerson)) ? sendPicture(...upload) : answer;
};

export const updateProfilePhoto = (picture: PictureFile, { onProgress }: ProgressOption = {}) =>
  putPicture('/users/photo', picture, onProgress);

export const putUploadHorseAvatar = ({
  horseId,
  onProgress,
  ...picture
}: PictureFile & ProgressOption & { horseId: string }) =>
  putPicture(path`/trainingDiary/horses/${horseId}/photo`, picture, onProgress);

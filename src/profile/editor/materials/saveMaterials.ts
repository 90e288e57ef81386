import {
  deleteMyTrainerMaterial,
  ignoreGone,
  postMyTrainerMaterial,
  postNotifyMyTrainerMaterialUploaded,
  type TrainerMaterial,
} from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { createLogger } from '@/core/log';
import { type TransferProgress, uploadToStorageLink } from '@/core/transfer';
import type { MaterialsChangeSet } from './materialsChangeSet';

type Listeners = {
  onProgress(progress: TransferProgress): void;
  onUploaded(localId: string, materialId: string): void;
};

const logger = createLogger('saveMaterials');

const create = async (file: TrainerMaterial) => {
  try {
    return (await postMyTrainerMaterial(file)).data;
  } catch (error) {
    logger.error("Couldn't create material", { error });
    throw error;
  }
};

const upload = (file: TrainerMaterial, onProgress: Listeners['onProgress']) =>
  uploadToStorageLink({
    fileUrl: file.fileUrl,
    contentType: file.contentType,
    onProgress,
    begin: () => create(file),
    notify: ({ materialId }) => postNotifyMyTrainerMaterialUploaded(materialId),
    remove: ({ materialId }) => {
      logger.error('Error uploading material', { materialId });
      return deleteMyTrainerMaterial(materialId).catch((error) =>
        logger.error('Error deleting material after error', { materialId, error }),
      );
    },
  });

const remove = async (id: string) => {
  try {
    await deleteMyTrainerMaterial(id).catch(ignoreGone);
    return true;
  } catch (error) {
    logger.error('Error deleting material', { id, error });
    return false;
  }
};

/** Uploads, then removals, one at a time. Fails with the first upload that fails; gives whether every removal worked. */
export const saveMaterials = async (changes: MaterialsChangeSet, { onProgress, onUploaded }: Listeners) => {
  const isSamePerson = TokenStore.rememberSignIn();
  logger.trace('Begin', changes);
  for (const localId of changes.uploadIds) {
    const file = changes.files.find(({ id }) => id === localId);
    if (file && isSamePerson()) onUploaded(localId, (await upload(file, onProgress)).materialId);
  }
  let hasRemovedAll = true;
  for (const id of changes.deleteIds) {
    if (!isSamePerson() || !(await remove(id))) hasRemovedAll = false;
  }
  logger.trace('End', changes);
  return hasRemovedAll;
};

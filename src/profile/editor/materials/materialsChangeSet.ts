import type { PickedFile } from '@/components/files';
import type { TrainerMaterial } from '@/core/api';

export type MaterialsChangeSet = {
  /** As the editor shows them: the stored ones, then the picked ones. */
  files: TrainerMaterial[];
  uploadIds: string[];
  deleteIds: string[];
};

let lastLocalId = 0;

const asMaterial = ({ uri, fileName, contentType, fileSize }: PickedFile): TrainerMaterial => {
  lastLocalId += 1;
  return { id: `local-${lastLocalId}`, fileUrl: uri, fileName, contentType, fileSize };
};

export const unchangedMaterials = (files: TrainerMaterial[]): MaterialsChangeSet => ({
  files,
  uploadIds: [],
  deleteIds: [],
});

export const withPicked = (set: MaterialsChangeSet, picked: readonly PickedFile[]): MaterialsChangeSet => {
  const added = picked.map(asMaterial);
  return { ...set, files: [...set.files, ...added], uploadIds: [...set.uploadIds, ...added.map(({ id }) => id)] };
};

export const withoutFile = ({ files, uploadIds, deleteIds }: MaterialsChangeSet, id: string): MaterialsChangeSet => ({
  files: files.filter((file) => file.id !== id),
  uploadIds: uploadIds.filter((localId) => localId !== id),
  deleteIds: uploadIds.includes(id) ? deleteIds : [...deleteIds, id],
});

/** From now on the file is a stored one: it goes up no second time, and its removal names the server's id. */
export const withUploaded = (set: MaterialsChangeSet, localId: string, materialId: string): MaterialsChangeSet => ({
  ...set,
  files: set.files.map((file) => (file.id === localId ? { ...file, id: materialId } : file)),
  uploadIds: set.uploadIds.filter((id) => id !== localId),
});

/** Takes over the server's addresses, and shows again what could not be removed. What waits for a save stays. */
export const withStored = (set: MaterialsChangeSet, stored: readonly TrainerMaterial[]): MaterialsChangeSet => ({
  ...set,
  files: [
    ...stored.filter(({ id }) => !set.deleteIds.includes(id)),
    ...set.files.filter((file) => !stored.some(({ id }) => id === file.id)),
  ],
});

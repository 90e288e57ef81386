import { TokenStore } from '@/core/api/tokens';
import { logUnhandled } from '@/core/log';
import type { TransferProgress } from '@/core/transfer';
import { getStore } from '@/state/getStore';
import { loadTrainerMaterials } from '@/state/profile';
import type { ProfileForm } from '../profileValues';
import { type MaterialsChangeSet, withStored, withUploaded } from './materialsChangeSet';
import { saveMaterials } from './saveMaterials';

const newestSave = new WeakMap<ProfileForm, MaterialsChangeSet>();

/** Keeps the form's list in step with the server, since the form stays open when this or a later step fails. */
export const saveFormMaterials = async (
  form: ProfileForm,
  trainerId: string,
  onProgress: (progress: TransferProgress) => void,
) => {
  const changes = form.getValues().materials;
  if (!changes) return true;
  newestSave.set(form, changes);
  const isSamePerson = TokenStore.rememberSignIn();
  const update = (change: (set: MaterialsChangeSet) => MaterialsChangeSet) =>
    form.setValue('materials', change(form.getValues().materials ?? changes));

  const reload = async () => {
    const { materials } = await getStore().dispatch(loadTrainerMaterials(trainerId));
    if (newestSave.get(form) === changes) update((set) => withStored(set, materials));
  };

  try {
    const hasRemovedAll = await saveMaterials(changes, {
      onProgress,
      onUploaded: (localId, materialId) => update((set) => withUploaded(set, localId, materialId)),
    });
    update((set) => ({ ...set, deleteIds: [] }));
    return hasRemovedAll;
  } finally {
    if (isSamePerson()) reload().catch(logUnhandled('saveMaterials'));
  }
};

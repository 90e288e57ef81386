import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import type { PickedImage } from '@/components/photos';
import type { ProfileChanges } from '@/core/api';
import { SIGNED_OUT } from '@/core/api/tokens/TokenStore';
import { type TextKey, t } from '@/core/i18n';
import { logError, logUnhandled } from '@/core/log';
import type { TransferProgress } from '@/core/transfer';
import { saveHeaderPhoto, updateUserData } from '@/state/profile';
import type { AppDispatch } from '@/state/types';
import { PhotoUploadService } from '../PhotoUploadService';
import { reloadProfileAfterError } from '../ProfileError';
import { saveFormMaterials } from './materials/saveFormMaterials';
import type { ProfileForm, ProfileValues } from './profileValues';

type Save = {
  dispatch: AppDispatch;
  form: ProfileForm;
  changes: ProfileChanges;
  userId: string;
  isSamePerson(): boolean;
  logTag: string;
  /** Null when an upload has ended. */
  onProgress(progress: TransferProgress | null): void;
};

class SaveFailure extends Error {
  constructor(
    readonly reason: TextKey,
    cause: unknown,
  ) {
    super('The profile was not saved', { cause });
  }
}

/** What the person reads. */
export const reasonOf = (error: unknown) => t(error instanceof SaveFailure ? error.reason : 'General.SERVER_ERROR');

const picked = (picture: ProfileValues['photo']): PickedImage | undefined =>
  picture && 'fileName' in picture ? picture : undefined;

/** Files, avatar, cover, then the changed fields. A step that fails ends the save, and what went up before it stays. */
export const saveProfile = async ({ dispatch, form, changes, userId, isSamePerson, logTag, onProgress }: Save) => {
  const step = async <Result>(run: () => Promise<Result>, explain: (error: unknown) => TextKey) => {
    try {
      if (!isSamePerson()) throw new Error(SIGNED_OUT);
      return await run();
    } catch (error) {
      throw isSamePerson() ? new SaveFailure(explain(error), error) : error;
    } finally {
      onProgress(null);
    }
  };

  const hasRemovedAll = await step(
    () => saveFormMaterials(form, userId, onProgress),
    (error) => {
      logError(logTag, 'Error saving trainer materials', { error });
      return 'Profile.PUBLIC_UPLOADS_UPLOAD_FAILED';
    },
  );

  try {
    const photo = picked(form.getValues().photo);
    if (photo) {
      const upload = () => PhotoUploadService.uploadPhoto(photo.uri, photo.fileName, photo.type, { onProgress });
      await step(upload, PhotoUploadService.explain);
    }

    const cover = picked(form.getValues().headerPhoto);
    const storedCover =
      cover &&
      (await step(() => dispatch(saveHeaderPhoto(cover.uri, cover.fileName, cover.type)), PhotoUploadService.explain));

    const body = { ...changes, ...(storedCover && { headerPhoto: storedCover.data.url }) };
    await step(
      () => dispatch(updateUserData(body)),
      (error) => {
        logError(logTag, 'Unexpected error when saving profile', { error, fields: Object.keys(body) });
        reloadProfileAfterError();
        return 'General.UNEXPECTED_ERROR';
      },
    );
  } finally {
    if (!hasRemovedAll && isSamePerson()) {
      promiseDialog(ErrorDialog, { message: t('Profile.PUBLIC_UPLOADS_REMOVAL_FAILED') }).catch(logUnhandled(logTag));
    }
  }
};

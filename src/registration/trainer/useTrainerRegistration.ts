import { useState } from 'react';
import type { PictureFile } from '@/core/api';
import type { TransferProgress } from '@/core/transfer';
import type { ScreenProps } from '@/navigator/routeParams';
import { PhotoUploadService } from '@/profile/PhotoUploadService';
import { getStore } from '@/state/getStore';
import { saveRegistrationData } from '@/state/profile';
import { useAccountCreation } from '../useAccountCreation';
import { type PriceValues, toNewTrainer } from './priceForm';

/** Makes the account out of all four steps; the photo of the second follows as soon as the trainer is signed in. */
export const useTrainerRegistration = (navigation: ScreenProps['navigation']) => {
  const { isRegistering, register } = useAccountCreation(navigation);
  const [photoUploadingProgress, setPhotoUploadingProgress] = useState<TransferProgress>();

  const uploadPhoto = async (photo: PictureFile | null) => {
    if (!photo) return;
    try {
      await PhotoUploadService.uploadPhoto(photo.uri, photo.fileName, photo.type, {
        onProgress: setPhotoUploadingProgress,
      });
    } catch (error) {
      setPhotoUploadingProgress(undefined);
      await PhotoUploadService.handleError(error);
    }
  };

  const submit = async (values: PriceValues) => {
    const { dispatch, getState } = getStore();
    // Whoever looks at the step before finds them here again: with other values it would be another account.
    dispatch(saveRegistrationData(values));
    // Before the sign-in, which may empty the store.
    const { data, photo } = getState().registration;
    await register(toNewTrainer(data, values), { uploadPhoto: () => uploadPhoto(photo) });
    setPhotoUploadingProgress(undefined);
  };

  return { isRegistering, photoUploadingProgress, submit };
};

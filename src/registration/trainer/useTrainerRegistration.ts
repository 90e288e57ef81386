import { useState } from 'react';
import type { TransferProgress } from '@/core/transfer';
import type { ScreenProps } from '@/navigator/routeParams';
import { PhotoUploadService } from '@/profile/PhotoUploadService';
import { getStore } from '@/state/getStore';
import { useAccountCreation } from '../useAccountCreation';
import { type PriceValues, toNewTrainer } from './priceForm';

/** Makes the account out of all four steps; the photo of the second follows as soon as the trainer is signed in. */
export const useTrainerRegistration = (navigation: ScreenProps['navigation']) => {
  const { isRegistering, register } = useAccountCreation(navigation);
  const [photoUploadingProgress, setPhotoUploadingProgress] = useState<TransferProgress>();

  const uploadPhoto = async () => {
    const { photo } = getStore().getState().registration;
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
    const { data } = getStore().getState().registration;
    await register(toNewTrainer(data, values), { uploadPhoto });
    setPhotoUploadingProgress(undefined);
  };

  return { isRegistering, photoUploadingProgress, submit };
};

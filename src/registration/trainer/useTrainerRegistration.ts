import { useState } from 'react';
import type { TransferProgress } from '@/core/transfer';
import type { ScreenProps } from '@/navigator/routeParams';
import { PhotoUploadService } from '@/profile';
import { getStore } from '@/state/getStore';
import { createAccount } from '../createAccount';
import { type PriceValues, toNewTrainer } from './priceForm';

/** Makes the account out of all four steps; the photo of the second follows as soon as the trainer is signed in. */
export const useTrainerRegistration = (navigation: ScreenProps['navigation']) => {
  const [isRegistering, setRegistering] = useState(false);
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

  const register = async (values: PriceValues) => {
    setRegistering(true);
    const { data } = getStore().getState().registration;
    const outcome = await createAccount(toNewTrainer(data, values), { onSignedIn: uploadPhoto });
    setRegistering(false);
    setPhotoUploadingProgress(undefined);
    if (outcome === 'made') navigation.popTo('Landing', { panel: 'LOGIN' });
  };

  return { isRegistering, photoUploadingProgress, register };
};

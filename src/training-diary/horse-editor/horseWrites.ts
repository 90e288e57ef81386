import type { PickedImage } from '@/components/photos';
import { deleteHorse, type Horse, type HorseBody, ignoreGone, putUploadHorseAvatar } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { logUnhandled } from '@/core/log';
import {
  createHorse,
  editHorse,
  finishHorseSaving,
  loadMyHorses,
  setSelectedHorses,
  startHorseSaving,
} from '@/state/training-diary';
import type { AppDispatch } from '@/state/types';
import { announceHorseChange } from '../announceHorseChange';

export class PhotoRefusal extends Error {
  constructor(readonly status: number) {
    super(`The server answered the horse's photo with ${status}`);
  }
}

/** `expectSamePerson` ends the work when somebody else has signed in since it began. */
const whileSaving = async <Result>(dispatch: AppDispatch, work: (expectSamePerson: () => void) => Promise<Result>) => {
  const isSamePerson = TokenStore.rememberSignIn();
  dispatch(startHorseSaving());
  try {
    return await work(() => {
      if (!isSamePerson()) throw new Error('Signed out while the horse was being saved');
    });
  } finally {
    if (isSamePerson()) dispatch(finishHorseSaving());
  }
};

const uploadPhoto = async (horseId: string, photo: PickedImage) => {
  const { status } = await putUploadHorseAvatar({ horseId, ...photo });
  if (status < 200 || status > 299) throw new PhotoRefusal(status);
};

type Saving = {
  horseId: string | undefined;
  horseData: HorseBody;
  newPhoto: PickedImage | null;
  /** Hears the id before anything else can fail: the next attempt must not create the horse again. */
  onCreated: (horseId: string) => void;
};

/** Gives the horse as the server has it now, selected alone for the diary. */
export const saveHorse = (dispatch: AppDispatch, { horseId, horseData, newPhoto, onCreated }: Saving): Promise<Horse> =>
  whileSaving(dispatch, async (expectSamePerson) => {
    if (horseId) await dispatch(editHorse(horseId, horseData));
    const id = horseId ?? (await dispatch(createHorse(horseData))).data;
    expectSamePerson();
    if (!horseId) onCreated(id);

    if (newPhoto) {
      await uploadPhoto(id, newPhoto).catch((error: unknown) => {
        expectSamePerson();
        // The data is saved, and the diary shows it also when the photo is given up.
        dispatch(loadMyHorses()).catch(logUnhandled('EditHorse'));
        if (horseId) announceHorseChange(dispatch);
        throw error;
      });
      expectSamePerson();
    }
    if (horseId) announceHorseChange(dispatch);

    const saved = (await dispatch(loadMyHorses())).find((horse) => horse.id === id);
    expectSamePerson();
    if (!saved) throw new Error('The saved horse is missing from the list');
    dispatch(setSelectedHorses([id]));
    return saved;
  });

export const removeHorse = (dispatch: AppDispatch, horseId: string) =>
  whileSaving(dispatch, async (expectSamePerson) => {
    await deleteHorse(horseId).catch(ignoreGone);
    expectSamePerson();
    await dispatch(loadMyHorses());
    expectSamePerson();
    announceHorseChange(dispatch);
  });

import type { Horse } from './records';

export const emptyHorse: Omit<Horse, 'id' | 'ownerId' | 'name'> = {
  longName: null,
  breedId: null,
  birthDate: null,
  height: null,
  weight: null,
  disciplineId: null,
  colourId: null,
  gender: null,
  isFavourite: false,
  temperature: null,
  heartRate: null,
  additionalInformation: null,
  photo: null,
};

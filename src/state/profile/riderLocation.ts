import { getStore } from '../getStore';
import { getFullProfile } from './selectors';

/** The signed-in person's address on one line. */
export const getRiderProfileLocation = () => {
  const profile = getFullProfile(getStore().getState());
  return [profile?.address, profile?.zipCode, profile?.city]
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(', ');
};

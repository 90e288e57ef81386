import { getStore } from '@/state/getStore';
import { getUserId } from '@/state/profile';

const signedInUser = () => getUserId(getStore().getState());

/** Gives the question whether the person who is signed in now still is. */
export const whileSameUser = () => {
  const userId = signedInUser();
  return () => signedInUser() === userId;
};

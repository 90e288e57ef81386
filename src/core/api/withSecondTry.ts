import { TokenStore } from './tokens/TokenStore';
import { isApiFailure } from './types';

/**
 * For what must not fail over one lost answer. After a look at another app an iPhone sends the next write into a
 * connection that has ended meanwhile, and repeats none by itself.
 */
export const withSecondTry = async <Result>(call: () => Promise<Result>): Promise<Result> => {
  const isSamePerson = TokenStore.rememberSignIn();
  try {
    return await call();
  } catch (error) {
    if (isApiFailure(error) && !error.response && isSamePerson()) return call();
    throw error;
  }
};

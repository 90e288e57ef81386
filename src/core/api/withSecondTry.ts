import { WriteKeys } from './idempotency';
import { TokenStore } from './tokens/TokenStore';
import { hasNoAnswer } from './types';

/**
 * For what must not fail over one lost answer. After a look at another app an iPhone sends the next write into a
 * connection that has ended meanwhile, and repeats none by itself.
 */
export const withSecondTry = async <Result>(call: () => Promise<Result>): Promise<Result> => {
  const isSamePerson = TokenStore.rememberSignIn();
  const keys = WriteKeys.current();
  try {
    return await keys.during(call);
  } catch (error) {
    if (hasNoAnswer(error) && isSamePerson()) return keys.during(call);
    throw error;
  }
};

import { logUnhandled } from '@/core/log';
import { AppStorage } from '@/core/storage';

type TokenPair = { accessToken: string | null; refreshToken: string | null };

type TokenState = { tokens: TokenPair; timestamp: number };

/** The message of what fails because its person is no longer signed in. */
export const SIGNED_OUT = 'E_SIGNED_OUT';

let state: TokenState | undefined;
/** The same in all windows of a browser that share the sign-in. */
let signIn = 0;

const change = (tokens: TokenPair) => {
  // Two changes within one millisecond still need two versions, or a stale 401 would look fresh.
  state = { tokens, timestamp: Math.max(Date.now(), (state?.timestamp ?? 0) + 1) };
};

const current = (): TokenState => {
  if (!state) throw new Error("Tokens storage isn't intialized.");
  return state;
};

export const TokenStore = {
  async initialize() {
    // At a further start in the same run, as when Android makes the window anew for another font size: whoever is signed
    // in stays so, with all that is on its way.
    if (state?.tokens.refreshToken) return;
    const refreshToken = (await AppStorage.getRefreshToken()) || null;
    signIn = await AppStorage.getSignIn();
    change({ accessToken: null, refreshToken });
  },

  setTokens(tokens: TokenPair) {
    signIn = Math.max(Date.now(), signIn + 1);
    TokenStore.renewTokens(tokens);
  },

  /** The same person's next pair: requests that are under way may go on with it. */
  renewTokens(tokens: TokenPair) {
    change(tokens);
    AppStorage.setSignIn(signIn).catch(logUnhandled('TokenStore'));
    AppStorage.setRefreshToken(tokens.refreshToken).catch(logUnhandled('TokenStore'));
  },

  /** What another window of the browser has made of the pair meanwhile. */
  async findNewerRefreshToken() {
    const stored = await AppStorage.getRefreshToken();
    const isOurs = (await AppStorage.getSignIn()) === signIn;
    return isOurs && stored !== current().tokens.refreshToken ? stored : null;
  },

  clearTokens() {
    TokenStore.setTokens({ accessToken: null, refreshToken: null });
  },

  getTokens: () => current().tokens,
  isSignedOut: () => state !== undefined && !state.tokens.refreshToken,
  isInitialized: () => state !== undefined,
  getConcurrencyVersion: () => current().timestamp,
  isAuthenticated: () => Boolean(current().tokens.accessToken && current().tokens.refreshToken),

  /** Changes with each sign-in and sign-out, not with a renewal. */
  getSignIn: () => signIn,

  /** Gives a function that tells, after a wait, whether the same person is still signed in. */
  rememberSignIn() {
    const remembered = signIn;
    return () => remembered === signIn;
  },

  /** Fails once somebody else is signed in: the work that waits for the answer would go on in their name. */
  async keepFromNextPerson<Answer>(coming: Promise<Answer>): Promise<Answer> {
    const isSamePerson = TokenStore.rememberSignIn();
    const answer = await coming;
    if (!isSamePerson() && current().tokens.refreshToken) throw new Error(SIGNED_OUT);
    return answer;
  },
};

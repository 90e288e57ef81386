import { logUnhandled } from '@/core/log';
import { AppStorage } from '@/core/storage';
import { createSerialExecutor } from '@/platform/serial-executor';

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

const inTurn = createSerialExecutor();

/** Leaves alone what another window of the browser has stored by signing out or in since `ownSignIn`. */
const store = (ownSignIn: number) => {
  const { refreshToken } = current().tokens;
  const nextSignIn = signIn;
  return inTurn(async () => {
    if ((await AppStorage.getSignIn()) > ownSignIn) return;
    await Promise.all([AppStorage.setSignIn(nextSignIn), AppStorage.setRefreshToken(refreshToken)]);
  }).catch(logUnhandled('TokenStore'));
};

export const TokenStore = {
  async initialize() {
    // At a further start in the same run, as when Android makes the window anew for another font size: whoever is signed
    // in stays so, with all that is on its way.
    if (state?.tokens.refreshToken) return;
    const stored = await inTurn(() => Promise.all([AppStorage.getRefreshToken(), AppStorage.getSignIn()]));
    signIn = stored[1];
    change({ accessToken: null, refreshToken: stored[0] || null });
  },

  setTokens(tokens: TokenPair) {
    const formerSignIn = signIn;
    signIn = Math.max(Date.now(), signIn + 1);
    change(tokens);
    void store(tokens.refreshToken ? signIn : formerSignIn);
  },

  /** The same person's next pair: requests that are under way may go on with it. */
  async renewTokens(tokens: TokenPair) {
    change(tokens);
    await store(signIn);
  },

  /** Another window of the browser may have renewed it. Nothing when the stored one belongs to another sign-in. */
  async readStoredRefreshToken(ofSignIn: number) {
    return (await AppStorage.getSignIn()) === ofSignIn ? AppStorage.getRefreshToken() : null;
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

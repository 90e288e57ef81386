import { InfoDialog, promiseDialog } from '@/components/dialogs';
import { postAutoLoginLogin } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n/first';
import { createLogger, logUnhandled } from '@/core/log';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { getStore } from '@/state/getStore';
import { BootstrapService, endUnfinishedSignIn, getIsSignedIn } from '@/state/session';
import { NavigationShortcuts } from '../shortcuts';
import { type DeepLinkMatch, textParam } from './deepLink';
import { waitForTabs } from './waitForTabs';

const TAG = 'handleBrovaleResultDeepLink';
const logger = createLogger(TAG);

/** Tokens alone don't make a sign-in: the loading after an earlier try may have failed. */
const isSignedIn = () => getIsSignedIn(getStore().getState()) === true && TokenStore.isAuthenticated();

const signIn = async (idToken: string | undefined) => {
  if (!idToken) throw new Error('The link holds no token');
  getStore().dispatch(endUnfinishedSignIn());
  const { data } = await postAutoLoginLogin(idToken);
  TokenStore.setTokens({ accessToken: data.access_token, refreshToken: data.refresh_token });
  await BootstrapService.loadDataAfterLogin();
  if (!isSignedIn()) throw new Error('Signed out while the data loaded');
  await waitForTabs();
};

/** The partner's people have accounts here: the link signs them in and shows their ride. */
export const handleBrovaleResultDeepLink = async ({ params }: DeepLinkMatch) => {
  trackMarnfeldEvent('brovale_result_url_begin');
  try {
    if (!isSignedIn()) await signIn(textParam(params, 'id_token'));
  } catch {
    logger.error('Failed to authenticate user');
    promiseDialog(InfoDialog, { title: t('General.ERROR'), message: t('General.UNEXPECTED_ERROR') }).catch(
      logUnhandled(TAG),
    );
    return;
  }
  const id = textParam(params, 'id');
  if (id) NavigationShortcuts.marnfeld.analysisResult(id);
};

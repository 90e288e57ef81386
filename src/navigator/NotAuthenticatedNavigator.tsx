import { AppStorage } from '@/core/storage';
import { signedOut } from './routes/signedOut';
import { fetchFirstScreen, TableStack } from './TableStack';

/** For the time while the start-up finds out whether the former sign-in still holds. */
export const fetchLanding = async () => {
  const wasSignedIn = Boolean(await AppStorage.getRefreshToken());
  if (!wasSignedIn) await fetchFirstScreen(signedOut);
};

export const NotAuthenticatedNavigator = () => <TableStack table={signedOut} />;

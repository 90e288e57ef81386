import { signedOut } from './routes/signedOut';
import { fetchFirstScreen, TableStack } from './TableStack';

export const fetchLanding = () => fetchFirstScreen(signedOut);

export const NotAuthenticatedNavigator = () => <TableStack table={signedOut} />;

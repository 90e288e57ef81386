import { signedOut } from './routes/signedOut';
import { TableStack } from './TableStack';

export const NotAuthenticatedNavigator = () => <TableStack table={signedOut} />;

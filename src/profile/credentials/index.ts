export { type Credentials, CredentialsManager } from './CredentialsManager';

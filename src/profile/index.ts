export { type Credentials, CredentialsManager } from './credentials';

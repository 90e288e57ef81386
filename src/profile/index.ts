export { type Credentials, CredentialsManager } from './credentials/CredentialsManager';
export { PhotoUploadService } from './photo-upload/PhotoUploadService';

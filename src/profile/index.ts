export { type Credentials, CredentialsManager } from './credentials';
export { PhotoUploadService } from './photo-upload/PhotoUploadService';

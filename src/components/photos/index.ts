export { HorsePhotoPicker } from './HorsePhotoPicker';
export { ImagePickerActionSheet } from './ImagePickerActionSheet';
export { PhotoPicker } from './PhotoPicker';
export { photoPermissions } from './photoPermissions';
export { SavePermissionService } from './SavePermissionService';
export type { PickedImage } from './usePhotoSheet';

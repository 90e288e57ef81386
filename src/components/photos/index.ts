export { HorsePhotoPicker, type HorsePhotoPickerProps } from './HorsePhotoPicker';
export { ImagePickerActionSheet, type ImagePickerActionSheetProps } from './ImagePickerActionSheet';
export { PhotoPicker, type PhotoPickerProps } from './PhotoPicker';
export { photoPermissions } from './photoPermissions';
export { SavePermissionService } from './SavePermissionService';
export type { PickedImage } from './usePhotoSheet';

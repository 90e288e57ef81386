export { HorsePhotoPicker } from './HorsePhotoPicker';
export { PhotoPicker } from './PhotoPicker';
export { photoPermissions } from './photoPermissions';
export type { PickedImage } from './usePhotoSheet';

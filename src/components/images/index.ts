export { Avatar, type AvatarProps } from './Avatar';
export type { AvatarImageProps } from './AvatarImage';
export { BlurhashFastImage, type BlurhashFastImageProps } from './BlurhashFastImage';
export { BlurhashVideo, type BlurhashVideoProps } from './BlurhashVideo';
export { FullScreenImage, type FullScreenImageProps } from './FullScreenImage';
export { HorseAvatarImage } from './HorseAvatarImage';
export { HorseAvatarName, type HorseAvatarNameProps } from './HorseAvatarName';
export { UserAvatarImage } from './UserAvatarImage';
export { WebImage, type WebImageProps } from './WebImage';

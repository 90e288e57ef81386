export { Avatar } from './Avatar';
export { BlurhashFastImage } from './BlurhashFastImage';
export { BlurhashVideo } from './BlurhashVideo';
export { FullScreenImage } from './FullScreenImage';
export { HorseAvatarImage } from './HorseAvatarImage';
export { HorseAvatarName } from './HorseAvatarName';
export { UserAvatarImage } from './UserAvatarImage';
export { WebImage } from './WebImage';

import { settings } from './settings';

const SAMPLES = 'hanna lars anna viktor petra oskar ingrid maja erik sofia johan elin freja lars hanna';

// An address on "localhost" counts as invalid.
const server = settings.apiUrl.replace('//localhost', '//127.0.0.1');

/** Sample portraits for riders without favourites: addresses with commas between them, else the server's own. */
export const avatarPhotos: string[] = process.env.EXPO_PUBLIC_AVATAR_PHOTOS
  ? process.env.EXPO_PUBLIC_AVATAR_PHOTOS.split(',')
  : SAMPLES.split(' ').map((name) => `${server}/pictures/people/${name}.svg`);

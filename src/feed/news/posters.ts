import { webAddresses } from '@/core/settings';

export const INSIDE_STABLE_POSTER = `${webAddresses.assets}/assets/img/feed/inside-stable.svg`;
export const RIDERS_WITH_HORSES_POSTER = `${webAddresses.assets}/assets/img/feed/riders-with-horses.svg`;

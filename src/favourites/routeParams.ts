import type { Undescribed } from '@/navigator/paramShapes';

export type FavouritesRouteParams = {
  FavouritesList: Undescribed;
};

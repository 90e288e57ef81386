export type FavouritesRouteParams = {
  FavouritesList: undefined;
};

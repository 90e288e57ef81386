export type ClubRouteParams = {
  TovanikClubPartners: undefined;
};

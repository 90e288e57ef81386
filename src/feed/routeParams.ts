export type FeedRouteParams = {
  FeedHome: undefined;
};

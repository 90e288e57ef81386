export type TopicRouteParams = {
  TopicDetails: { id: string; titleText?: string };
  /** The id of the series' first video. */
  TopicsSeries: { id: string };
  TopicsSaved: undefined;
  TopicsForPremium: undefined;
};

export type TopicRouteParams = {
  TopicDetails: { id: string; titleText?: string };
};

export type SuggestionsRouteParams = {
  DisciplinesList: undefined;
  DisciplineDetails: { id: number; titleText?: string };
};

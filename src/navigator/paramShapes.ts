/** Of a route that is a stack itself: which of its screens to open. */
export type StackParams = { screen?: string; params?: object; initial?: boolean } | undefined;

/** Parameters that no screen has described yet: whoever builds the screen does. */
export type Undescribed = Record<string, unknown> | undefined;

/** Of a route that is a stack itself: which of its screens to open. */
export type StackParams = { screen?: string; params?: object; initial?: boolean } | undefined;

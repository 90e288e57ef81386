export type VideoRouteParams = {
  /** Openers hand over whole records; only the address is read. */
  Video: { video: { url?: string | null; id?: string | number } };
};

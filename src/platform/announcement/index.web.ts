/** In a browser the role of an alert is enough. */
export const useAnnouncement = (_text: string | null | undefined) => undefined;

/** Where the app's own page came from; an installed app has no page. */
export const pageOrigin: string | null = null;

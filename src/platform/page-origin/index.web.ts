/** The server that the page came from; none in a test without a page. */
export const pageOrigin: string | null = globalThis.location?.origin ?? null;

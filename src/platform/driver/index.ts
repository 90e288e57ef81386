/** Checks drive the app in a browser only. */
export const startDriver = () => undefined;

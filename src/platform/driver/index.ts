/** Checks drive the app in a browser only. */
export const startDriver = () => undefined;

export const onDriverOpensScreen = (_open: (name: string, params?: object) => void) => () => {};

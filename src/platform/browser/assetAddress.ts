/** Where the browser finds a file that the app carries: there `require` gives what reads as the file's address. */
export const assetAddress = (source: string | number): string => String(source);

// Written by `npm run draw`.

export const mediaBlurhashes: Record<string, string> = {};

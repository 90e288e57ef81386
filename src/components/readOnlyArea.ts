import { createContext } from 'react';

/** Inside, the kit's fields show what they hold and can't be changed. */
export const ReadOnlyArea = createContext(false);

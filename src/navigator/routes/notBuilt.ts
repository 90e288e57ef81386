/** Stands in the tables for every screen that is still to be written. */
export const notBuilt = () => import('../NotBuilt');

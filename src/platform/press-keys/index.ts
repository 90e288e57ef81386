/** A phone needs nothing of the kind. */
export {};

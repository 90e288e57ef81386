export type AppStateName = 'active' | 'inactive' | 'background';

export type AppState = {
  readonly current: AppStateName;
  /** Gives the operation that ends the listening. */
  listen(listener: (state: AppStateName) => void): () => void;
};

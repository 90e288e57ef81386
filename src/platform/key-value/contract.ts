/** Small texts that outlive the app's run. Writes of one key take effect in the order in which they were started. */
export type KeyValueStore = {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
};

/** Credentials, never kept in the clear. Operations take effect in the order in which they were started. */
export type SecureStore = {
  get(name: string): Promise<string | null>;
  set(name: string, text: string): Promise<void>;
  remove(name: string): Promise<void>;
};

export type Links = {
  /** The link that started the app, null without one. */
  initialUrl(): Promise<string | null>;
  /** Links that arrive while the app runs. Gives the operation that ends the listening. */
  onUrl(listener: (event: { url: string }) => void): () => void;
  canOpen(url: string): Promise<boolean>;
  /** Fails when nothing on the phone opens such a link. */
  open(url: string): Promise<void>;
  openAppSettings(): Promise<void>;
};

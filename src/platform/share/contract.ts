export type Shared = { title?: string; message?: string; url?: string };

export type Share = {
  /** The system's share sheet. False when the person closed it without sharing. */
  open(content: Shared): Promise<boolean>;
};

export type Shared = { title?: string; message?: string; url?: string };

type ShareOptions = {
  /** For people one knows: an iPhone then offers neither public networks nor archives. Other sheets can't be told. */
  isPersonal?: boolean;
};

type ShareOutcome = {
  /** False when the person closed the sheet without sharing. */
  isShared: boolean;
  /** The app that was chosen, where the system tells. */
  activityType?: string | null;
};

export type Share = {
  /** The system's share sheet. */
  open(content: Shared, options?: ShareOptions): Promise<ShareOutcome>;
};

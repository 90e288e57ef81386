export type ReceivedPush = {
  title: string;
  body: string;
  /** The server's own fields. */
  additionalData?: Record<string, string | number>;
  launchURL?: string;
};

export type ForegroundPush = {
  notification: ReceivedPush;
  /** Works only while the listener runs; otherwise the notice shows by itself. */
  preventDefault(): void;
  display(): void;
};

type Stop = () => void;

export type Push = {
  start(appId: string): void;
  isOptedIn(): Promise<boolean>;
  onSubscriptionChange(listener: (isOptedIn: boolean) => void): Stop;
  /** Asks the person first where the phone wants it. */
  optIn(): void;
  optOut(): void;
  addTags(tags: Record<string, string>): void;
  removeTags(keys: string[]): void;
  /** Empties the phone's tray. */
  clearAll(): void;
  /** A notice that arrives while the app is in front, before it shows. */
  onForeground(listener: (event: ForegroundPush) => void): Stop;
  onClick(listener: (event: { notification: ReceivedPush }) => void): Stop;
};

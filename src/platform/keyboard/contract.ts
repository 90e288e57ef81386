type Stop = () => void;

/** An Android phone reports only what has happened, an iPhone also what is about to. */
export type Keyboard = {
  onWillShow(listener: (event: { height: number }) => void): Stop;
  onDidShow(listener: (event: { height: number }) => void): Stop;
  onWillHide(listener: () => void): Stop;
  onDidHide(listener: () => void): Stop;
  /** What it was last known to cover; 0 while it is hidden. */
  height(): number;
  dismiss(): void;
  /** For a press on what surrounds the fields, or what opens over them. In a browser these take the focus by themselves. */
  dismissAround(): void;
};

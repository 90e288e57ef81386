type Remove = () => void;

export type BackButton = {
  /** The handler added last is asked first; true means handled. */
  add(handler: () => boolean): Remove;
  /** Goes back one screen when no handler wanted the press. On a phone the navigation library does this by itself. */
  setGoBack(goBack: () => boolean): Remove;
};

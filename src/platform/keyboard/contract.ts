import type { ScrollViewProps, ViewProps } from 'react-native';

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
  /** For what opens over the fields. In a browser it takes the focus by itself. */
  dismissAround(): void;
  /**
   * For the view that holds the fields: a press beside them closes the keyboard. Without one the view lets each touch
   * pass. Android would take it from a list inside, which then couldn't be scrolled.
   */
  closeByPress: Pick<ViewProps, 'onStartShouldSetResponder' | 'onResponderRelease'>;
  /** For a list or page that is scrolled by hand while somebody writes. */
  closeByDrag: Pick<ScrollViewProps, 'keyboardDismissMode' | 'onTouchMove'>;
};

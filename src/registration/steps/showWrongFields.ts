import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** On a small phone the bar may hide what is wrong, and the press would seem to do nothing. */
export const showWrongFields = (scrollView: RefObject<ScrollView | null>, lastField?: string) => (wrong: string[]) => {
  if (wrong.every((name) => name === lastField)) scrollView.current?.scrollToEnd();
  else scrollView.current?.scrollTo({ y: 0 });
};

import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

type Form = { validateForm: () => Promise<object> };

/** On a small phone the bar may hide what is wrong, and the press would seem to do nothing. */
export const showFirstMessage = async (
  scrollView: RefObject<ScrollView | null>,
  { validateForm }: Form,
  lastField?: string,
) => {
  const wrongFields = Object.keys(await validateForm());
  if (wrongFields.length === 0) return;
  if (wrongFields.every((name) => name === lastField)) scrollView.current?.scrollToEnd();
  else scrollView.current?.scrollTo({ y: 0 });
};

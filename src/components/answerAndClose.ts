type Navigation = { isFocused(): boolean; goBack(): void };

/** For a screen on which something is chosen. A second press, while it closes, would close the screen below as well. */
export const answerAndClose = (navigation: Navigation, answer: () => void) => {
  if (!navigation.isFocused()) return;
  answer();
  navigation.goBack();
};

/*
 * Draws the guide with a real store and checks the answer for each role and the opening and
 * closing of questions.
 */
import { fireEvent, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { createStore } from '@/state/store';
import { HowToGuide } from './HowToGuide';

/**
 * The role reaches the guide through the profile in the store, so it is put there by the action of
 * a loaded profile.
 */
const open = (type: string) => {
  const store = createStore();
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id: 'me', type } });
  drawScreen(<HowToGuide />, store);
};

it.each([
  ['Rider', 5],
  ['Trainer', 6],
])('explains the tool to a %s in %i steps', (role, steps) => {
  open(role);
  // The answer is found without its question being opened. The search sees line breaks as spaces,
  // but textContent keeps them, so the steps can be counted by their line starts.
  expect(screen.getByText(/ 1\. /).textContent?.match(/^\d\. /gm)).toHaveLength(steps);
});

it('keeps one question open at most', () => {
  open('Rider');
  const openAfterPressing = (question: string) => {
    fireEvent.click(screen.getByText(question));
    return screen.queryAllByRole('button', { expanded: true }).map(({ textContent }) => textContent);
  };
  const [how, why] = ['How does it work?', 'Why should I analyse my seat?'];
  // Pressing the second question closes the first, and pressing it again leaves none open.
  expect([how, why, why].map(openAfterPressing)).toEqual([[how], [why], []]);
});

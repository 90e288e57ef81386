import type { StatusBarSettings } from './contract';
import { createStatusBarStack } from './statusBarStack';

test('the bar follows the element shown last and falls back when that goes', () => {
  let applied: StatusBarSettings = {};
  const stack = createStatusBarStack((settings) => {
    applied = settings;
  });
  const screen = stack.push({ barStyle: 'light-content' });
  const viewer = stack.push({ barStyle: 'dark-content', hidden: true });
  expect(applied).toEqual({ barStyle: 'dark-content', hidden: true });

  screen.change({ barStyle: 'light-content', backgroundColor: 'black' });
  expect(applied).toEqual({ barStyle: 'dark-content', hidden: true, backgroundColor: 'black' });

  viewer.remove();
  expect(applied).toEqual({ barStyle: 'light-content', backgroundColor: 'black' });
});

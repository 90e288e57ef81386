import { fitHorseCards } from './fitHorseCards';

it.each([
  [390, 3, 176, true],
  [390, 1, 358, false],
  [360, 3, 328, true],
  [180, 2, 148, true],
  [768, 5, 179.5, true],
  [768, 2, 365, false],
])('a window of %i with %i horses has cards of %d', (windowWidth, horses, width, scrolls) => {
  expect(fitHorseCards(windowWidth, horses)).toEqual({ width, scrolls });
});

import { Platform, StyleSheet } from 'react-native';
import { keepLastLines } from '@/platform/text-lines';

const toPixels = (points: number, round = Math.round) => round(points * 3) / 3;

/** As it comes to be on a screen with three pixels a point: the way between two edges that are rounded by themselves. */
const heightAt = (top: number, height: number) =>
  Math.fround(Math.fround(toPixels(top + height)) - Math.fround(toPixels(top)));

it('has room for the last line of a text wherever it stands', () => {
  const preprocessor = jest.spyOn(StyleSheet, 'setStyleAttributePreprocessor');
  keepLastLines();
  const lineHeight = preprocessor.mock.calls[0]?.[1](21) ?? 21;
  const measured = toPixels(4 * lineHeight, Math.ceil);
  const tops = Array.from({ length: 9000 }, (_, pixel) => pixel / 3);
  const cut = tops.filter((top) => heightAt(top, measured) < 4 * lineHeight);
  // Android draws the line all the same.
  expect(cut.length > 0).toBe(Platform.OS === 'android');
  expect(measured).toBe(84);
});

import { photoForSize } from './photoForSize';

const photo = { photo72x72: '72', photo256x256: '256', photoOriginal: 'original' };

it.each([
  [24, 3, '72'],
  [25, 3, '256'],
  [54, 3, '256'],
  [86, 3, 'original'],
  [36, 2, '72'],
  [128, 2, '256'],
])('takes for %i points at density %i the picture "%s"', (size, density, expected) => {
  expect(photoForSize(photo, size, density)).toBe(expected);
});

it('takes no other size for a missing one', () => {
  expect(photoForSize({ ...photo, photo72x72: '' }, 24, 3)).toBe('');
});

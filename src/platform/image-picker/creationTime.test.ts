import { readCreationTime } from './creationTime';

const FILMED = '2024-05-03T21:14:09.000Z';
const seconds = (Date.parse(FILMED) - Date.UTC(1904, 0, 1)) / 1000;

const word = (value: number) => [24, 16, 8, 0].map((shift) => (value >>> shift) & 255);
const letters = (name: string) => [...name].map((letter) => letter.charCodeAt(0));
const box = (name: string, content: number[]) => [...word(content.length + 8), ...letters(name), ...content];
const longBox = (name: string, content: number[]) => [
  ...[word(1), letters(name), word(0), word(content.length + 16)].flat(),
  ...content,
];
const filler = new Array<number>(40).fill(7);
const movie = (...header: number[][]) => box('moov', box('mvhd', [...header.flat(), ...filler]));

it.each([
  ['with its header first', [...box('ftyp', filler), ...movie(word(0), word(seconds))], FILMED],
  ['with its header after a huge film', [...longBox('mdat', filler), ...movie(word(0), word(seconds))], FILMED],
  ['with long times', movie(word(1 << 24), word(0), word(seconds)), FILMED],
  ['whose clock was never set', movie(word(0), word(0)), '1904-01-01T00:00:00.000Z'],
  ['with a time beyond all calendars', movie(word(1 << 24), word(-1), word(0)), undefined],
  ['that was cut off', box('ftyp', filler).slice(0, 20), undefined],
  ['of zeros', new Array<number>(64).fill(0), undefined],
])('reads when a video was made from a file %s', async (_, bytes, time) => {
  const file = Uint8Array.from(bytes);
  expect(await readCreationTime(async (offset, length) => file.subarray(offset, offset + length))).toBe(time);
});

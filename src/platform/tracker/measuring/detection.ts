export type Box = { left: number; top: number; right: number; bottom: number; score: number };

export type Sighting = { people: Box[]; horses: Box[] };

/** One of the detector's three grids: for each cell a score per class, and the distances to a box's four sides. */
type Grid = { stride: number; scores: ArrayLike<number>; sides: ArrayLike<number> };

export const DETECTOR_INPUT_SIDE = 416;
export const DETECTOR_STRIDES = [8, 16, 32];
export const CLASS_COUNT = 80;
const BINS = 11;

const PERSON = { index: 0, leastScore: 0.2 };
const HORSE = { index: 17, leastScore: 0.25 };
const LEAST_SCORE_OF_A_LONE_HORSE = 0.35;

/** The mean of a softmax over the bins, in cells. */
const distanceAt = (sides: Grid['sides'], start: number) => {
  const weights = Array.from({ length: BINS }, (_, bin) => Math.exp(sides[start + bin] ?? 0));
  return weights.reduce((sum, weight, bin) => sum + weight * bin, 0) / weights.reduce((sum, weight) => sum + weight);
};

const boxesOf = ({ stride, scores, sides }: Grid, kind: typeof PERSON) => {
  const columns = DETECTOR_INPUT_SIDE / stride;
  const boxes: Box[] = [];
  for (let cell = 0; cell < columns ** 2; cell++) {
    const score = scores[cell * CLASS_COUNT + kind.index] ?? 0;
    if (score <= kind.leastScore) continue;
    const x = ((cell % columns) + 0.5) * stride;
    const y = (Math.floor(cell / columns) + 0.5) * stride;
    const reach = (side: number) => distanceAt(sides, (cell * 4 + side) * BINS) * stride;
    boxes.push({ left: x - reach(0), top: y - reach(1), right: x + reach(2), bottom: y + reach(3), score });
  }
  return boxes;
};

/** The surest first, in the pixels of the detector's input. */
export const readSighting = (grids: Grid[]): Sighting => {
  const all = (kind: typeof PERSON) =>
    grids.flatMap((grid) => boxesOf(grid, kind)).sort((one, other) => other.score - one.score);
  return { people: all(PERSON), horses: all(HORSE) };
};

const sitsOn = (person: Box, horse: Box) => {
  const middle = (person.left + person.right) / 2;
  return middle > horse.left && middle < horse.right && person.top < horse.top && person.bottom < horse.bottom;
};

export const findRider = ({ people, horses }: Sighting) =>
  people.find((person) => horses.some((horse) => sitsOn(person, horse)));

export const findHorse = ({ horses }: Sighting) => horses.find(({ score }) => score > LEAST_SCORE_OF_A_LONE_HORSE);

export const scaled = ({ left, top, right, bottom, score }: Box, by: number): Box => ({
  left: left * by,
  top: top * by,
  right: right * by,
  bottom: bottom * by,
  score,
});

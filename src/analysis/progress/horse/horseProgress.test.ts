/*
 * Checks three steps of the horse progress screen: which pace and rein it starts on, which metrics
 * have enough analyses to compare, and what the head values become as chart points. The entries
 * come from horseEntry and are listed newest first, as the functions under test expect.
 */
import { horseEntry } from '../progress.testing';
import { getHeadValues } from './headValues';
import { createSections, findRichestPaceAndRichestRein } from './metricSections';

/**
 * The reinless entry holds no measurements at all, so it can only show that entries without a rein
 * are left out of the count.
 */
const [walk, trot, reinless] = [horseEntry('walk', 'left'), horseEntry('trot', 'right'), horseEntry('canter', null)];

it.each([
  ['the most frequent pair', [trot, walk, walk], 'walk', 'left'],
  ['the newest among equals', [trot, walk, walk, trot], 'trot', 'right'],
  ['nothing without a rein', [reinless, reinless], null, null],
])('starts on %s', (_, analyses, richestPace, richestRein) => {
  expect(findRichestPaceAndRichestRein(analyses)).toEqual({ richestPace, richestRein });
});

it('compares a metric where two analyses of the pace and rein have all its numbers', () => {
  // An average of 0 is a real measurement here: entries 0 and 2 must still count for HEAD.
  const head = { headAvg: 0, headMin: -3, headMax: 8 };
  const analyses = [
    horseEntry('trot', 'left', { ...head, kneeBend: 100, hockBend: 90 }),
    horseEntry('trot', 'left', { ...head, headMax: null, kneeBend: 110 }),
    horseEntry('trot', 'left', head),
    horseEntry('trot', 'right', { hockBend: 90 }),
    horseEntry('walk', 'left', { hockBend: 90 }),
    { ...trot, metrics: { rein: 'left', right: { hockBend: 90 } } } as const,
  ];
  // Sections are reduced to the positions of their analyses. The lookup goes by identity, so
  // entries with equal contents stay distinct.
  const sectionsOf = (metric: string) =>
    createSections(analyses, { metric, pace: 'trot', rein: 'left' }).map((section) => [
      section.metric,
      section.analyses.map((analysis) => analyses.indexOf(analysis)),
    ]);

  // Entry 1 leaves HEAD because its headMax is null. HOCK_BEND is left with entry 0 alone, since
  // the others differ in rein or pace, or, like the last, hold the number under the opposite rein.
  expect(sectionsOf('ALL')).toEqual([
    ['HEAD', [0, 2]],
    ['KNEE_BEND', [0, 1]],
  ]);
  expect(sectionsOf('KNEE_BEND')).toEqual([['KNEE_BEND', [0, 1]]]);
  expect(sectionsOf('HOCK_BEND')).toEqual([]);
  expect(sectionsOf('TAIL')).toEqual([]);
});

it.each([
  [
    { headBehindFrames: 10, headGoodFrames: 30, headPokingNoseFrames: 10 },
    { value: 0.6, share: '60%' },
  ],
  [{ headBehindFrames: 4 }, { value: 0, share: '0%' }],
  [{}, { value: 0, share: 'N/A' }],
  [{ headAvg: 25 }, { color: '#02C78F' }],
  [{ headAvg: 25.5 }, { color: '#FFCA61' }],
  [{ headAvg: -5 }, { color: '#02C78F' }],
  [{ headAvg: -5.5 }, { color: '#FFCA61' }],
])('plots the head %j as %j', (measured, point) => {
  // A partial match lets each case name just the fields it is about. In the first, 30 good frames
  // of 10 + 30 + 10 give 0.6.
  expect(getHeadValues([horseEntry('walk', 'left', measured)])).toMatchObject([point]);
});

import type { InterestName } from './interestCards';
import { noInterests } from './interestCards';
import {
  getFeaturesListForScreenType,
  getRelatedFeaturesScreenType,
  type RelatedFeaturesScreenType,
} from './relatedFeatures';

it.each<[RelatedFeaturesScreenType, InterestName[]]>([
  ['NO_INTERESTS', []],
  ['NO_INTERESTS', ['korvaneAnalytics']],
  ['DIARY', ['korvaneAnalytics', 'moreHorseInfo']],
  ['DIARY', ['logPlanActivities', 'gpsTracking', 'moreHorseInfo']],
  ['DIGITAL_TRAINING', ['digitalTraining']],
  ['VIDEOS', ['gatherKnowledge']],
  ['COMMON', ['gpsTracking', 'gatherKnowledge']],
])('shows %s for the marks %j', (type, marked) => {
  const interests = { ...noInterests, ...Object.fromEntries(marked.map((name) => [name, true])) };
  expect(getRelatedFeaturesScreenType(interests)).toBe(type);
});

it('numbers the lines through nested lists and sections', () => {
  const linesOf = (type: RelatedFeaturesScreenType) =>
    getFeaturesListForScreenType(type).features.flatMap(({ lines }) => lines);
  expect(linesOf('VIDEOS').map(({ index, isSubItem }) => (isSubItem ? `(${index})` : index))).toEqual([
    0,
    '(1)',
    '(2)',
    '(3)',
    '(4)',
    '(5)',
    '(6)',
    7,
    8,
  ]);
  expect(linesOf('COMMON').map(({ index }) => index)).toEqual([0, 1, 2, 3, 4, 5, 6]);
});

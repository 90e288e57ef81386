import { fireEvent, render, screen } from '@testing-library/react';
import type { Deviation } from '@/core/api/records/analyses';
import { i18n } from '@/core/i18n';
import { loadTexts } from '@/core/i18n/loadTexts';
import { measuredOnly } from '../riderMetrics.testing';
import { AngleProgressBar } from './body-parts/AngleProgressBar';
import { BodyPartsInfo } from './body-parts/BodyPartsInfo';
import { getBodyPartsSlides } from './body-parts/bodyPartsSlides';
import { IdealPositionProgressBar } from './pose/IdealPositionProgressBar';
import {
  formatStability,
  getHandMovementMetric,
  getLegMovementMetric,
  gradeStability,
} from './stability/stabilityScores';
import { AnalysisSummary } from './summary/AnalysisSummary';
import { getBodyPartText } from './summary/bodyPartText';

afterEach(() => jest.restoreAllMocks());

it.each([
  ['en', ['Head, Right', 'Right Lower leg', 'Hip Drop', '', ''], 'Right Forearm'],
  ['sv', ['Huvud, höger', 'Höger Underskänkel', expect.stringMatching(/^Höft/), '', ''], 'Höger underarm'],
] as const)('names body parts in "%s"', async (locale, areas, slide) => {
  jest.replaceProperty(i18n, 'locale', locale);
  await loadTexts();
  expect(['headPitchR', 'lowerLegR', 'hipDrop', 'upperLegL', 'constructor'].map(getBodyPartText)).toEqual(areas);
  expect(getBodyPartsSlides(measuredOnly({ foreArmPoseR: 60 }))[0]?.name).toBe(slide);
});

describe('part by part', () => {
  it('shows head and upper body once, from the left if it can, and each limb on its own side', () => {
    const metrics = measuredOnly({
      headPitchR: 5,
      upperBodyPitchL: 0,
      upperBodyPitchR: 7,
      upperArmPoseR: 23,
      hipDrop: -1,
    });
    expect(getBodyPartsSlides(metrics).map(({ name, myAngle }) => `${name} ${myAngle}`)).toEqual([
      'Head 5',
      'Upper body 0',
      'Right Upper arm 23',
      'Hip Drop -1',
    ]);
  });

  it('is left out when nothing was measured', () => {
    expect(render(<BodyPartsInfo metrics={measuredOnly()} date="2024-05-10" />).container.innerHTML).toBe('');
  });

  it.each([
    [25, 50],
    [0, 35],
    [100, 95],
    [200, 100],
    [-60, 0],
  ])('marks an upper arm of %i degrees at %i percent of the bar', (angle, percent) => {
    render(<AngleProgressBar dateText="24.05.10" myAngle={angle} idealRange={[0, 50]} />);
    expect(Number.parseFloat(screen.getByTestId('my angle').style.left)).toBeCloseTo(percent);
  });
});

it('marks a score of 0, and leaves a missing average off the bar', () => {
  render(<IdealPositionProgressBar myPerformance={0} avgPerformance={null} />);
  expect(screen.getByTestId('my score').style.left).toBe('0%');
  expect(screen.queryByTestId('average score')).toBeNull();
  expect(screen.queryByText('Avg. all users')).toBeNull();
});

it.each([
  ['walk', 'N/A na', '0 bad'],
  ['trot', '6.2 ok', '2.9 bad'],
  ['canter', '7 good', '4.6 ok'],
  ['mixed', 'N/A na', 'N/A na'],
] as const)('scores the steadier hand and leg at %s', (pace, hand, leg) => {
  const metrics = measuredOnly({
    legMoveWalkR: 0,
    handMoveTrotL: 0.62,
    handMoveTrotR: null,
    legMoveTrotR: 0.285,
    handMoveCanterL: 0.31,
    handMoveCanterR: 0.7,
    legMoveCanterL: 0.456,
  });
  const scores = [getHandMovementMetric(metrics, pace), getLegMovementMetric(metrics, pace)];
  expect(scores.map((score) => `${formatStability(score)} ${gradeStability(score)}`)).toEqual([hand, leg]);
});

it('opens an improvement area step by step, whatever its grade', () => {
  const exercise = {
    actualTitle: 'Chin tuck',
    images: [],
    howToText: 'Slowly.',
    helpsWithText: '',
    targetsText: '',
    carefulText: '',
  };
  const deviation: Deviation = {
    metricName: 'headPitchL',
    performance: 'noResult',
    improvementSuggestion: 'Look up.',
    exerciseCategories: [{ name: 'mounted', exercises: [exercise] }],
  };
  const { container } = render(<AnalysisSummary deviations={[deviation]} />);
  expect(container.textContent).toContain('Head, LeftLook up.');

  fireEvent.click(screen.getByRole('button', { name: 'Mounted exercises', expanded: false }));
  expect(screen.queryByText('Slowly.')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Chin tuck', expanded: false }));
  expect(screen.getByText('How').parentElement?.textContent).toBe('HowSlowly.');
});

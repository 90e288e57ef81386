import { fireEvent, render, screen } from '@testing-library/react';
import type { HorseExerciseLevelRecord } from '@/core/api';
import { HorseExerciseSection } from './HorseExerciseSection';

jest.mock('@/platform/video', () => ({ Video: ({ source }: { source: string }) => <p>{source}</p> }));

const level = (blurb: string, video: HorseExerciseLevelRecord['video']) => ({
  blurb,
  video,
  how: [],
  tips: '',
  caution: '',
});

it.each([undefined, null, { data: null }])('leaves the section out for the exercise %j', (exercise) => {
  expect(render(<HorseExerciseSection exercise={exercise} />).container.textContent).toBe('');
});

it('opens one level at a time, loads a clip only then, and does without one', () => {
  const levels = [level('Walk it', { url: 'walk.mp4', width: 9, height: 16 }), level('Trot it', null)];
  render(<HorseExerciseSection exercise={{ data: { title: 'Serpentines', levels } }} />);
  const open = () => screen.queryAllByRole('button', { expanded: true }).map(({ textContent }) => textContent);

  fireEvent.click(screen.getByText('Level 2'));
  expect(screen.queryByText('Trot it')).not.toBeNull();
  expect(screen.queryByText('walk.mp4')).toBeNull();
  fireEvent.click(screen.getByText('Level 1'));
  expect(screen.queryByText('walk.mp4')).not.toBeNull();
  expect(open()).toEqual(['Level 1 (Very easy)']);
  fireEvent.click(screen.getByText('Level 1'));
  expect(open()).toEqual([]);
});

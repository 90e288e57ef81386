import { renderHook } from '@testing-library/react';
import { serve } from '@/core/api/testServer';
import { createStore } from '@/state/store';
import { preloadQuestionnaireData } from './preloadQuestionnaireData';
import { useTrainingDateQuestion } from './useTrainingDateQuestion';

const trainingTypes = [
  { id: 1, name: 'Dressage' },
  { id: 4, name: 'Hacking' },
  { id: 15, name: 'Icelandic' },
  { id: 32, name: 'Other' },
];

const answers: Record<string, object> = {
  '/trainingDiary/event/creation-parameters': { trainingTypes },
  '/trainingDiary/horses/disciplines-to-training-types': { 10: 1, 20: 4, 30: 15, 40: 32, 50: 99 },
};

beforeAll(async () => {
  serve(({ path }) => ({ body: answers[path] }));
  createStore();
  await preloadQuestionnaireData();
});

it.each([
  [undefined, 'went training'],
  [10, 'did dressage'],
  [20, 'went hacking'],
  [30, 'went training'],
  [40, 'went training'],
  [50, 'went training'],
  [60, 'went training'],
])('asks a rider of discipline %s when they last %s', (disciplineId, activity) => {
  const { result } = renderHook(() => useTrainingDateQuestion(disciplineId));
  expect(result.current).toBe(`Awesome! When was the last time you ${activity}?`);
});

import { fireEvent, screen, waitFor } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import type { ScreenProps } from '@/navigator/routeParams';
import { createStore } from '@/state/store';
import EditTrainingScreen from './EditTrainingScreen';

const mockClose = jest.fn();
jest.mock('@/components/hooks/useCloseScreen', () => ({ useCloseScreen: () => mockClose }));
beforeEach(() => mockClose.mockClear());

type Answer = { status?: number; body: object };

const trainer: Answer = { body: { trainingDurations: [30, 60, 45] } };

const draw = (start: Date, answer: (method: string) => Answer) => {
  const asked = serve(({ method }) => answer(method));
  const training = { id: 'a1', trainerId: 't1', type: 'training', date: start.toISOString(), duration: 40 };
  const props = { route: { params: { training } } } as ScreenProps<'EditTraining'>;
  drawScreen(<EditTrainingScreen {...props} />, createStore());
  return asked;
};

const open = async (start: Date, answer = (): Answer => ({ body: {} })) => {
  const asked = draw(start, (method) => (method === 'PUT' ? answer() : trainer));
  await screen.findByText('60');
  return () => asked.filter(({ method }) => method === 'PUT');
};

const submit = async (answer: string) => {
  const button = screen.getByRole('button', { name: 'Edit training' });
  await waitFor(() => expect(button.getAttribute('aria-disabled')).toBeNull());
  fireEvent.click(button);
  fireEvent.click(await screen.findByText(answer));
};

const utc = (date: Date) => date.toISOString().replace('.000', '');

it('sends the changes once they are confirmed, and closes', async () => {
  const start = new Date(2041, 6, 1, 0, 5);
  const sent = await open(start);
  expect(screen.getAllByRole('radio').map(({ textContent }) => textContent)).toEqual(['30', '45', '60']);
  fireEvent.click(screen.getByText('60'));
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'A full hour?' } });
  await submit('Cancel');
  await submit('OK');
  await waitFor(() => expect(mockClose).toHaveBeenCalledTimes(1));
  expect(sent()).toMatchObject([
    { path: '/activities/training/a1', body: { date: utc(start), duration: 60, message: 'A full hour?' } },
  ]);
});

it('moves a lesson that has passed to today, at its own hour and length', async () => {
  const today = new Date(2041, 6, 1, 18, 0);
  const now = jest.spyOn(Date, 'now').mockReturnValue(today.getTime());
  const opened = open(new Date(2041, 0, 7, 9, 30));
  now.mockRestore();
  const sent = await opened;
  await submit('OK');
  await waitFor(() => expect(mockClose).toHaveBeenCalled());
  expect(sent()[0]?.body).toEqual({ date: utc(new Date(2041, 6, 1, 9, 30)), duration: 40, message: '' });
});

it('offers to load the lengths again that could not be loaded', async () => {
  const answers = [{ status: 500, body: {} }, trainer];
  draw(new Date(2041, 6, 1), () => answers.shift() ?? trainer);
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('60');
});

it('moves the lesson once though the first answer gets lost', async () => {
  const losses = [new TypeError('Failed to fetch')];
  const sent = await open(new Date(2041, 6, 1), () => {
    const loss = losses.pop();
    if (loss) throw loss;
    return { body: {} };
  });
  await submit('OK');
  await waitFor(() => expect(mockClose).toHaveBeenCalled());
  const [first, ...repeats] = sent().map(({ headers }) => headers['Idempotency-Key']);
  expect(repeats).toEqual([first]);
});

it.each([
  [400, 'TIME_SLOT_CONFLICT', 'Timeslot conflict, please choose different time'],
  [400, 'SOMETHING_NEW', 'An unexpected error occurred.'],
  [500, 'TIME_SLOT_CONFLICT', 'An unexpected error occurred.'],
])('stays open after %i %s', async (status, error, message) => {
  await open(new Date(2041, 6, 1), () => ({ status, body: { error } }));
  await submit('OK');
  await screen.findByText(message);
  fireEvent.click(screen.getByText('OK'));
  expect(mockClose).not.toHaveBeenCalled();
});

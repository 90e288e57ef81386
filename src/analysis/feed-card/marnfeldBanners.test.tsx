import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { settle, startTestServer } from '@/core/api/testServer';
import { sendSignal } from '@/platform/browser/signals';
import { AuthEvents } from '@/state/session';
import { analysisCounts } from '../analysisCounts';
import { MarnfeldBanners } from '../MarnfeldBanners';

jest.mock('@/platform/video', () => ({ Video: () => null }));
jest.mock('@/platform/cached-image', () => ({ BlurhashView: () => null }));
jest.mock('@/components/hooks/useFocusBlur', () => ({
  useFocusBlur: (onFocus: () => void) => jest.requireActual('react').useEffect(onFocus, []),
}));

const COUNTS = 'GET /trask-tools/analysis/rider/stats-card';
const counts = { analysesDone: 13, analysesPaid: 12, analysesPaidThisMonth: 3 };

const drawAnew = () => {
  cleanup();
  render(<MarnfeldBanners />);
};

afterEach(() => AuthEvents.signedOut.emitEvent());

it('presents the tools to somebody without an analysis', async () => {
  startTestServer().answer(COUNTS, { ...counts, analysesDone: 0 });
  drawAnew();
  expect(await screen.findAllByText('Learn more')).toHaveLength(2);
  expect(screen.queryByText('12')).toBeNull();
});

it('shows the last counts at once, also while it tries again after a failure', async () => {
  const server = startTestServer();
  server.answer(COUNTS, counts);
  drawAnew();
  await screen.findByText('12');
  server.answer(COUNTS, {}, 500);
  drawAnew();
  expect(screen.queryByText('12')).not.toBeNull();
  const retry = await screen.findByText('Try again');
  const release = server.hold(COUNTS);
  fireEvent.click(retry);
  expect(screen.queryByText('12')).not.toBeNull();
  release({ ...counts, analysesPaid: 13 });
  await screen.findByText('13');
});

it('counts anew after a visit to another app, and keeps the last counts when that fails', async () => {
  const server = startTestServer();
  server.answer(COUNTS, counts);
  drawAnew();
  await screen.findByText('12');
  const comeBack = async () => {
    sendSignal('appState', 'background');
    sendSignal('appState', 'active');
    await act(settle);
  };
  server.answer(COUNTS, { ...counts, analysesPaidThisMonth: 0 });
  await comeBack();
  expect(screen.queryByText('0')).not.toBeNull();
  server.answer(COUNTS, {}, 500);
  await comeBack();
  expect(screen.queryByText('0')).not.toBeNull();
});

it('shows at once what was asked before it opened, and asks again only later or after a failure', async () => {
  const server = startTestServer();
  server.answer(COUNTS, counts);
  analysisCounts.ask();
  await settle();
  drawAnew();
  expect(screen.queryByText('12')).not.toBeNull();
  await act(settle);
  expect(server.requests).toEqual([COUNTS]);
  drawAnew();
  await act(settle);
  expect(server.requests).toEqual([COUNTS, COUNTS]);

  AuthEvents.signedOut.emitEvent();
  server.answer(COUNTS, {}, 500);
  analysisCounts.ask();
  drawAnew();
  const retry = await screen.findByText('Try again');
  server.answer(COUNTS, counts);
  fireEvent.click(retry);
  await screen.findByText('12');
});

it("keeps one person's counts from the next, even when they come after the sign-out", async () => {
  const server = startTestServer();
  server.answer(COUNTS, counts);
  drawAnew();
  await screen.findByText('12');
  const release = server.hold(COUNTS);
  drawAnew();
  AuthEvents.signedOut.emitEvent();
  release(counts);
  await act(settle);
  server.hold(COUNTS);
  drawAnew();
  expect(screen.queryByText('12')).toBeNull();
});

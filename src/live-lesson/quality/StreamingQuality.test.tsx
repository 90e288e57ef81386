import { screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import type { ScreenProps } from '@/navigator/routeParams';
import { createStore } from '@/state/store';
import { drawn, pass, press, tellStats } from './playedSession.testing';
import StreamingQuality from './StreamingQuality';

jest.mock('@/platform/live-video', () => require('./playedSession.testing'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const open = async (params?: object) => {
  const refused = new Set<string>();
  const asked = serve(({ path }) => (refused.has(path) ? { status: 500 } : { body: { id: 's', token: 'key' } }));
  const props = { route: { params } } as ScreenProps<'StreamingQuality'>;
  const { unmount } = drawScreen(<StreamingQuality {...props} />, createStore());
  await pass();
  const reports = () => asked.filter(({ path }) => path.endsWith('FailedConnectionMetrics')).map(({ body }) => body);
  return { refused, reports, unmount };
};

const start = async () => {
  await press('Start');
  await press('OK');
};

it('measures for 20 seconds, reports once after a streaming error, and begins the next test afresh', async () => {
  const { reports, unmount } = await open({ afterStreamingError: true });
  await start();
  tellStats(0);
  await pass(2000);
  tellStats(2);
  drawn.publisher?.eventHandlers?.error?.({ code: 1 });
  expect(screen.getByText(/^Video Quality: Excellent/)).toBeTruthy();
  expect(screen.getByText(/^Audio Quality: Medium/)).toBeTruthy();

  await pass(17_999);
  expect([drawn.session?.token, reports()]).toEqual(['key', []]);
  await pass(1);
  expect(drawn.session).toBeUndefined();
  expect(screen.getByText(/^Thank you!/)).toBeTruthy();

  await start();
  unmount();
  await pass(20_000);
  const origin = { platform: expect.any(String), sessionId: 's' };
  expect(reports()).toEqual([
    {
      ...origin,
      videoBitRate: '1600.00',
      videoLossPercent: '0.00',
      audioBitRate: '28.00',
      audioLossPercent: '0.00',
      error: '{\n  "publisherError": {\n    "code": 1\n  }\n}',
    },
    { ...origin, error: null },
  ]);
});

it('reports nothing when opened from the profile, and leaves the camera off when a second token is refused', async () => {
  const { reports, refused } = await open();
  await start();
  await pass(20_000);
  expect([reports(), screen.queryByText(/^Thank you!/)]).toEqual([[], null]);

  refused.add('/training-sessions/s/token');
  await start();
  expect(drawn.session).toBeUndefined();
  expect(screen.getByRole('button', { name: 'Start' })).toBeTruthy();
});

import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { trackDiaryEvent, trackGpsEvent, trackSimpleEvent } from './usageEvents';

const counted = jest.spyOn(analytics, 'logEvent');
const attributed = jest.spyOn(attribution, 'logEvent');

beforeEach(() => jest.clearAllMocks());

it.each([
  [40, 1, 1],
  [41, 1, 0],
  [66, 1, 0],
])(
  'sends a name of %i characters to %i attribution and %i analytics services',
  (length, toAttribution, toAnalytics) => {
    trackDiaryEvent('d'.repeat(length));
    expect([attributed.mock.calls.length, counted.mock.calls.length]).toEqual([toAttribution, toAnalytics]);
  },
);

it('refuses names that no service takes before anything is sent', () => {
  for (const track of [trackDiaryEvent, trackGpsEvent, trackSimpleEvent]) expect(() => track('')).toThrow('Invalid');
  for (const track of [trackDiaryEvent, trackGpsEvent]) expect(() => track('d'.repeat(67))).toThrow('exceeded');
  expect(attributed).not.toHaveBeenCalled();
  trackSimpleEvent('d'.repeat(67));
  expect(attributed).toHaveBeenCalledTimes(1);
});

it("lets a caller's property replace the standard one", () => {
  trackDiaryEvent('d_home_load', { design: 2, horses: 3 });
  expect(counted).toHaveBeenCalledWith('d_home_load', { design: 2, horses: 3 });
});

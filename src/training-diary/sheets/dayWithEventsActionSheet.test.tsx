import { render, screen } from '@testing-library/react';
import { TestWindow } from '@/components/testWindow';
import { type HorseEventSummary, PLANNED_EVENT } from '@/core/api';
import { DayWithEventsActionSheet } from './DayWithEventsActionSheet';

it('gives a time only to activities that have one', () => {
  const common = { eventType: PLANNED_EVENT, horseId: 'saga', duration: 90 } as const;
  const events: HorseEventSummary[] = [
    { ...common, id: 'a', start: '2026-03-10T09:30' },
    { ...common, id: 'b', start: '2026-03-10T00:00', timeUnspecified: true },
  ];
  render(<DayWithEventsActionSheet events={events} allowedToCreateEvent={false} onResolve={jest.fn()} />, {
    wrapper: TestWindow,
  });
  expect(screen.getAllByText(/\d:\d\d/).map(({ textContent }) => textContent)).toEqual(['09:30 - 11:00']);
});

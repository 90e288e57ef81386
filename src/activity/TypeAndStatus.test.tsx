import { render, screen } from '@testing-library/react';
import dayjs from 'dayjs';
import type { ComponentProps } from 'react';
import { PaymentStatus } from '@/core/api';
import { TypeAndStatus } from './TypeAndStatus';

type Props = ComponentProps<typeof TypeAndStatus>;

const noon = new Date(2025, 4, 5, 12);
beforeEach(() => jest.useFakeTimers({ now: noon }));
afterEach(() => jest.useRealTimers());

const date = noon.toISOString();
const afterMidnight = dayjs(noon).add(12.5, 'hour').toISOString();
const all = { showStatus: true, showToday: true };

it.each<[Partial<Props['activity']>, Partial<Props>, string[]]>([
  [{}, all, ['Digital']],
  [{ date, status: 'accepted', trainingSeriesId: 's' }, all, ['Today', 'Digital', 'Accepted', 'Series']],
  [{ date, status: 'declined' }, all, ['Digital', 'Declined']],
  [{ date: afterMidnight, status: 'pending' }, all, ['Digital', 'Pending']],
  [{ date, status: 'finished', trainingSeriesId: 's' }, { isFeedbackRiderCard: true }, ['Digital']],
  [{ status: 'cancelled' }, {}, ['Digital', 'Cancelled']],
  [{ status: 'cancelled' }, { invoiceStatus: PaymentStatus.DONE }, ['Cancelled']],
])('marks %j with %j as %j', (activity, props, expected) => {
  render(<TypeAndStatus {...props} activity={{ type: 'training', ...activity }} />);
  expect(screen.getAllByText(/./).map(({ textContent }) => textContent)).toEqual(expected);
});

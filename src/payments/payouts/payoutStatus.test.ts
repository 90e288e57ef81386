import dayjs from 'dayjs';
import { shownStatus } from './payoutStatus';

const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

it.each([
  ['paid', inDays(-1), 'paid'],
  ['failed', inDays(2), 'failed'],
  ['pending', undefined, 'waiting'],
  ['pending', inDays(2), 'waiting'],
  ['pending', inDays(0), 'failed'],
  ['pending', null, 'failed'],
  ['pending', 'soon', 'failed'],
])('shows a payout that is %s and due %s as %s', (status, dueDate, shown) => {
  expect(shownStatus({ status, dueDate })).toBe(shown);
});

import { fireEvent, render, screen } from '@testing-library/react';
import { useForm } from '@/components/inputs/form';
import { TestWindow } from '@/components/testWindow';
import { FeedList } from './FeedList';
import { mapFeedToValues } from './feedForm';

const hay = [
  { name: 'Hay', amount: null },
  { name: 'Oats', amount: '1 kg' },
];

const HayOfMeal = () => {
  const form = useForm(
    () => mapFeedToValues({ type: 'lunch', hayFeeds: hay }, true),
    () => ({}),
  );
  return <FeedList form={form} group="hayFeeds" isReadOnly={false} />;
};

it('takes an emptied line away, and leaves the next its own fields, in which somebody may be typing', () => {
  render(<HayOfMeal />, { wrapper: TestWindow });
  const oats = screen.getByDisplayValue('Oats');
  fireEvent.change(screen.getByDisplayValue('Hay'), { target: { value: '' } });
  fireEvent.change(screen.getByDisplayValue('1 kg'), { target: { value: '2 kg' } });
  const texts = screen.getAllByRole<HTMLInputElement>('textbox').map(({ value }) => value);
  expect([texts, screen.getByDisplayValue('Oats') === oats]).toEqual([['Oats', '2 kg', '', ''], true]);
});

import { render } from '@testing-library/react';

type Listeners = { onValueChange(event: unknown, date: Date): void; onDismiss(): void };

const mockDrawn: Listeners[] = [];

jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: ({ onValueChange, onDismiss }: Listeners) => {
    mockDrawn.push({ onValueChange, onDismiss });
    return null;
  },
}));

const { DateTimePicker } = jest.requireActual<typeof import('.')>('./index.tsx');

test('the phone keeps its open dialog when the form behind it is drawn again, and answers the latest listener', () => {
  const [earlier, latest] = [jest.fn(), jest.fn()];
  const draw = (onChange: jest.Mock) => <DateTimePicker mode="date" value={new Date(2024, 0, 1)} onChange={onChange} />;
  render(draw(earlier)).rerender(draw(latest));
  const [first, second] = mockDrawn;
  expect(second).toEqual(first);
  const date = new Date(2024, 5, 1);
  first?.onValueChange({}, date);
  first?.onDismiss();
  expect([earlier.mock.calls, latest.mock.calls]).toEqual([[], [[date], [undefined]]]);
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { drawScreen } from '@/components/testWindow';
import { createStore } from '@/state/store';
import { type DueDateChoice, daysUntilDue, defaultDueDate, formatDueDate, getCustomDateBounds } from './dueDate';
import { PaymentDatePicker } from './PaymentDatePicker';
import { PriceStepper } from './PriceStepper';
import { suggestInvoiceDefaultPrice } from './trainerDefaults';

const PriceForm = ({ start }: { start: number }) => {
  const [price, setPrice] = useState(start);
  return (
    <>
      <PriceStepper price={price} onPriceChanged={setPrice} currency="SEK" />
      <output>{price}</output>
    </>
  );
};

const DueDateForm = () => {
  const [dueDate, setDueDate] = useState<DueDateChoice>(defaultDueDate);
  return <PaymentDatePicker dueDate={dueDate} onDueDateChange={setDueDate} />;
};

describe('the price', () => {
  const draw = (start: number) => {
    drawScreen(<PriceForm start={start} />, createStore());
    return screen.getByRole<HTMLInputElement>('textbox');
  };
  const heldPrice = () => Number(screen.getByRole('status').textContent);

  it.each([
    ['12,5', '12.5', 12.5],
    ['12.', '12.', 12],
    ['12.0', '12.0', 12],
    ['12.00', '12', 12],
    ['12.50', '12.5', 12.5],
    ['12.056', '12.06', 12.06],
    ['05', '5', 5],
    ['', '0', 0],
    ['.5', '7', 7],
    ['-3', '7', 7],
    ['1 200', '7', 7],
    ['1e3', '7', 7],
  ])('typed as "%s" shows "%s" and is %d', (value, shown, price) => {
    const field = draw(7);
    fireEvent.change(field, { target: { value } });
    expect([field.value, heldPrice()]).toEqual([shown, price]);
  });

  it('loses its bare point when the field is left', () => {
    const field = draw(7);
    fireEvent.change(field, { target: { value: '12.' } });
    fireEvent.blur(field);
    expect(field.value).toBe('12');
  });

  it.each([
    [0, 'Raise', 5],
    [5, 'Lower', 5],
    [3, 'Lower', 3],
    [5.1, 'Lower', 0.1],
    [666.67, 'Raise', 671.67],
  ])('steps from %d by "%s" to %d', (start, button, price) => {
    const field = draw(start);
    fireEvent.click(screen.getByLabelText(`${button} the price`));
    expect([field.value, heldPrice()]).toEqual([String(price), price]);
  });

  it.each([
    [500, 60, 666.67],
    [350, 20, 155.56],
    [450, 50, 500],
    [500, 0, 500],
    [0, 60, 0],
  ])('of %d for 45 minutes is for %d minutes %d', (price45Min, duration, price) => {
    expect(suggestInvoiceDefaultPrice(price45Min, duration)).toBe(price);
  });
});

describe('the due date', () => {
  const setToday = (day: number) => jest.useFakeTimers({ now: new Date(2026, 11, day, 10), advanceTimers: true });
  afterEach(() => jest.useRealTimers());

  it.each([
    [17, '2026-12-31 (Thu) - in 14 days', '2026-12-18 (Fri) - in 1 day'],
    [28, '2027-01-04 (Mon) - in 7 days', '2026-12-29 (Tue) - in 1 day'],
  ])('is offered on the %dth as "%s"', (day, offeredText, earliestText) => {
    setToday(day);
    const { offered, earliest } = getCustomDateBounds();
    const texts = [offered, earliest].map((date) => formatDueDate({ type: 'custom', date }));
    expect(texts).toEqual([offeredText, earliestText]);
  });

  it('stays the day that was chosen while the form is open over midnight', () => {
    setToday(17);
    const choice: DueDateChoice = { type: 'custom', date: getCustomDateBounds().offered };
    expect(daysUntilDue(choice)).toBe(14);
    setToday(18);
    expect(daysUntilDue(choice)).toBe(13);
    expect(formatDueDate(choice)).toBe('2026-12-31 (Thu) - in 13 days');
    expect(daysUntilDue(defaultDueDate)).toBe(7);
  });

  it('is chosen in a calendar over the sheet, and stays when that is closed', async () => {
    setToday(17);
    drawScreen(<DueDateForm />, createStore());
    const press = async (role: string, name: string | RegExp) => {
      const controls = await screen.findAllByRole(role, { name });
      await act(async () => controls.at(-1)?.click());
    };

    await press('button', /Within 7 days/);
    await press('radio', 'Custom');
    await press('button', 'OK');
    await press('button', /2026-12-31 \(Thu\) - in 14 days/);
    // Fourteen days too, but not what was chosen.
    expect((await screen.findAllByRole('radio', { checked: true })).map((item) => item.textContent)).toEqual([
      '2026-12-31 (Thu) - in 14 days',
    ]);
    await press('radio', /2026-12-31/);
    await press('button', 'Close');
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    expect(screen.getByRole('button').textContent).toContain('in 14 days');
  });
});

import { toMinorUnits } from '@/state/invoice';
import { changeLine, emptyLine, isComplete, type Product, totalOf } from './productLines';

const lineOf = (change: Partial<Product>) =>
  changeLine(emptyLine(0, '25'), { productName: 'Hay', count: '1', amount: 1000, ...change });

it('loses no öre of any price', () => {
  const amounts = Array.from({ length: 100_000 }, (_, amount) => amount);
  expect(amounts.filter((amount) => toMinorUnits(Number((amount / 100).toFixed(2))) !== amount)).toEqual([]);
});

it.each([
  ['3', 1999, 5997],
  ['2.0', 1999, 3998],
  ['2.', 5, 10],
])('counts %s times %d as %d', (count, amount, total) => {
  expect(totalOf([lineOf({ count, amount })])).toBe(total);
});

it.each<[keyof Product, string | number, string]>([
  ['count', '', 'Empty count'],
  ['count', '0.5', 'Minimum number 1'],
  ['count', '0x10', 'Invalid number'],
  ['count', '2.5', 'Invalid number'],
  ['productName', ' ', 'You need to add a product name'],
  ['amount', 4, 'Invalid price'],
  ['vat', '025', 'Invalid VAT'],
])('refuses the %s "%s" and goes on counting the line as it last was', (field, value, message) => {
  const line = changeLine(lineOf({}), { [field]: value });
  expect([line.errors[field], isComplete(line), totalOf([line])]).toEqual([message, false, 1000]);
});

import type { DateTimePickerProps } from './contract';

type Mode = DateTimePickerProps['mode'];

const two = (number: number) => String(number).padStart(2, '0');

/** The text of a browser's date or time field, in local time. */
export const toFieldValue = (mode: Mode, date: Date | undefined): string => {
  if (!date) return '';
  if (mode === 'time') return `${two(date.getHours())}:${two(date.getMinutes())}`;
  return `${String(date.getFullYear()).padStart(4, '0')}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
};

/** The other half, the day or the time of day, stays as it was. Nothing while the field isn't filled in. */
export const fromFieldValue = (mode: Mode, text: string, before: Date): Date | undefined => {
  const [first, second, third] = text.split(/[-:]/).map(Number);
  if (first === undefined || second === undefined) return undefined;
  const date = new Date(before);
  if (mode === 'time') date.setHours(first, second, 0, 0);
  else date.setFullYear(first, second - 1, third);
  return date;
};

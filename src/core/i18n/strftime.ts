import dayjs, { type ConfigType } from 'dayjs';
import './dates';
import { translations } from './dictionaries';
import { i18n } from './locale';

const MONTHS = 'January February March April May June July August September October November December'.split(' ');
const DAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

const ownMonthName = (list: 'month_names' | 'abbr_month_names', month: number): string | undefined => {
  const names = translations[i18n.locale]?.date;
  if (typeof names !== 'object' || names === null || !(list in names)) return undefined;
  const texts: unknown = Reflect.get(names, list);
  // The lists begin with an empty entry, so that January stands at 1.
  return Array.isArray(texts) ? String(texts[month + 1]) : undefined;
};

const two = (value: number) => String(value).padStart(2, '0');

export const strftime = (date: ConfigType, pattern: string): string => {
  const moment = dayjs(date).local();
  const monthName = MONTHS[moment.month()] ?? '';
  const fields: Record<string, () => string> = {
    Y: () => String(moment.year()),
    m: () => two(moment.month() + 1),
    d: () => two(moment.date()),
    B: () => ownMonthName('month_names', moment.month()) ?? monthName,
    b: () => ownMonthName('abbr_month_names', moment.month()) ?? monthName.slice(0, 3),
    a: () => DAYS[moment.day()] ?? '',
    H: () => two(moment.hour()),
    I: () => two(moment.hour() % 12 || 12),
    M: () => two(moment.minute()),
    S: () => two(moment.second()),
    p: () => (moment.hour() < 12 ? 'AM' : 'PM'),
  };
  return pattern.replace(/%([A-Za-z])/g, (directive, letter: string) => fields[letter]?.() ?? directive);
};

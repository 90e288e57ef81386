import dayjs from 'dayjs';
import { i18n } from '@/core/i18n';
import { formatDayTitle, formatLongDay, formatShortDay } from './dayTexts';
import { setTimeZone } from './setTimeZone.testing';

it.each([
  ['en', ['May 05, 2026', 'May 05', 'May 05']],
  ['sv', ['5 maj 2026', '5 maj', '5 maj']],
] as const)('writes a day as people do in %s, wherever they are', (locale, texts) => {
  jest.replaceProperty(i18n, 'locale', locale);
  dayjs.locale(locale);
  for (const zone of ['America/Los_Angeles', 'Pacific/Auckland']) {
    setTimeZone(zone);
    expect([formatDayTitle, formatShortDay, formatLongDay].map((format) => format('2026-05-05'))).toEqual(texts);
  }
});

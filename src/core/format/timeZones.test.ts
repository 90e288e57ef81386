import dayjs from 'dayjs';
import {
  dateToYyyyMmDd,
  formatLessonTime,
  getDateTime,
  getLocalDateFromUtcDateAndTime,
  getLocalTime,
  getTimeFromStartAndDuration,
  getUtcDateTime,
  getUtcTimeBackEndForrmated,
  momentOfDay,
  yyyyMmDdToDate,
} from '@/core/format';
import { setTimeZone } from './setTimeZone.testing';

it.each([
  ['Europe/Stockholm', '2026-03-28', '00:30', '2026-03-27T23:30:00Z'],
  // The night in which the clock goes forward.
  ['Europe/Stockholm', '2026-03-29', '03:30', '2026-03-29T01:30:00Z'],
  ['America/New_York', '2026-03-28', '21:15', '2026-03-29T01:15:00Z'],
  ['Asia/Kolkata', '2026-01-01', '05:00', '2025-12-31T23:30:00Z'],
])('in %s, %s %s is %s, there and back', (zone, day, time, utc) => {
  setTimeZone(zone);
  const utcTime = utc.slice(11, 16);
  expect(getUtcDateTime(day, time)).toBe(utc);
  expect(getUtcTimeBackEndForrmated(day, time)).toBe(utcTime);
  expect(getDateTime(day, time).toDate()).toEqual(new Date(utc));
  expect(getLocalTime(utc, utcTime)?.format('YYYY-MM-DD HH:mm')).toBe(`${day} ${time}`);
  expect(getLocalDateFromUtcDateAndTime(utc.slice(0, 10), `${utcTime}:00`)).toBe(day);
});

it.each(['Pacific/Honolulu', 'Europe/Stockholm', 'Pacific/Auckland'])(
  'keeps a birthday that is picked late or early in %s, wherever it is read',
  (zone) => {
    setTimeZone(zone);
    const picked = ['1990-03-05T00:10', '1990-03-05T23:50'].map((time) => momentOfDay(new Date(time)));
    for (const reader of ['UTC', 'Pacific/Honolulu', 'Europe/Stockholm', 'Pacific/Auckland']) {
      setTimeZone(reader);
      expect(picked.map(dateToYyyyMmDd)).toEqual(['1990-03-05', '1990-03-05']);
    }
  },
);

it('reads a time that the server keeps in UTC beside a date', () => {
  setTimeZone('Europe/Stockholm');
  expect(getLocalTime('2026-07-01', '22:30')?.format()).toBe('2026-07-02T00:30:00+02:00');
  expect(getLocalDateFromUtcDateAndTime('2026-07-01', '22:30')).toBe('2026-07-02');
  expect(getLocalTime('2026-07-01', null)).toBeUndefined();
});

it.each([
  ['Europe/Stockholm', '2026-03-28T09:00:00Z', 'March 28, from 10:00\u00a0-\u00a010:45'],
  ['Europe/Stockholm', '2026-03-29T09:00:00Z', 'March 29, from 11:00\u00a0-\u00a011:45'],
  ['Europe/Stockholm', '2026-03-29T00:30:00Z', 'March 29, from 01:30\u00a0-\u00a003:15'],
  ['America/New_York', '2026-04-01T03:30:00Z', 'March 31, from 23:30\u00a0-\u00a000:15'],
])('in %s a lesson of 45 minutes from %s reads "%s"', (zone, start, text) => {
  setTimeZone(zone);
  expect(formatLessonTime(start, 45)).toBe(text);
  expect(formatLessonTime(dayjs.utc(start), 45)).toBe(text);
});

it('keeps a value in UTC there', () => {
  setTimeZone('Europe/Stockholm');
  expect(getTimeFromStartAndDuration(dayjs.utc('2026-07-01T10:00:00Z'), 45).format('HH:mm')).toBe('10:45');
});

it.each([
  ['UTC', '2026-03-29T00:00:00.000Z'],
  ['Europe/Stockholm', '2026-03-29T00:00:00.000Z'],
  ['America/New_York', '2026-03-29T04:00:00.000Z'],
  ['Pacific/Honolulu', '2026-03-29T10:00:00.000Z'],
])('in %s a picked day stays the same day', (zone, moment) => {
  setTimeZone(zone);
  const date = yyyyMmDdToDate('2026-03-29');
  expect(date.toISOString()).toBe(moment);
  expect(dateToYyyyMmDd(date)).toBe('2026-03-29');
});

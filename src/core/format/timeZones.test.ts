import dayjs from 'dayjs';
import {
  dateToYyyyMmDd,
  getDateTime,
  getLocalDateFromUtcDateAndTime,
  getLocalTime,
  getTimeFromStartAndDuration,
  getUtcDateTime,
  getUtcTimeBackEndForrmated,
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
  expect(dayjs(utc).format('YYYY-MM-DD HH:mm')).toBe(`${day} ${time}`);
});

it('reads a time that the server keeps in UTC beside a date', () => {
  setTimeZone('Europe/Stockholm');
  expect(getLocalTime('2026-07-01', '22:30')?.format()).toBe('2026-07-02T00:30:00+02:00');
  expect(getLocalDateFromUtcDateAndTime('2026-07-01', '22:30')).toBe('2026-07-02');
  expect(getLocalTime('2026-07-01', null)).toBeUndefined();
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

import dayjs from 'dayjs';
import {
  clipLongFileNameButPreserveExtension,
  formatBytesSize,
  formatDistanceKm,
  formatDuration,
  formatDurationSecondsToHhMmSs,
  formatDurationToHours,
  formatKbpsSpeed,
  formatSpeedKph,
  getFirstName,
  IsValidUrl,
  interpolate,
  separeteThousandsWithSpace,
  toFixed10,
  vatAmount,
} from '@/core/format';

const table = <Value>(format: (value: Value) => unknown, cases: [Value, unknown][]) => {
  expect(cases.map(([value]) => [value, format(value)])).toEqual(cases);
};

it('formats durations, sizes, speeds and distances', () => {
  table(formatDuration, [
    [0, '0 min'],
    [45, '45 min'],
    [61, '1 h 1 min'],
    [120, '2 h'],
    [119.7, '2 h'],
  ]);
  table(formatDurationToHours, [
    [60, '1 h'],
    [90, '1.5 h'],
    [100, '1.7 h'],
  ]);
  table(formatDurationSecondsToHhMmSs, [
    [3661.9, '01:01:01'],
    [25 * 3600, '01:00:00'],
  ]);
  table(formatBytesSize, [
    [1023, '1023 Bytes'],
    [1024, '1.00 KB'],
    [1536, '1.50 KB'],
    [1024 ** 2, '1.00 MB'],
    [2048 * 1024 ** 3, '2048.00 GB'],
  ]);
  table(formatKbpsSpeed, [
    [0.5, '512 bps'],
    [900.9, '900 Kbps'],
    [1500, '1 Mbps'],
    [3 * 1024 ** 2, '3 Gbps'],
  ]);
  table(formatDistanceKm, [
    [0.5, '500.00 m'],
    [9.5, '9.50 km'],
    [12.345, '12.3 km'],
  ]);
  table(formatSpeedKph, [
    [undefined, '0.00 kph'],
    [12.345, '12.35 kph'],
  ]);
});

it('formats amounts', () => {
  table(separeteThousandsWithSpace, [
    [999, '999'],
    [-1234, '-1 234'],
    ['1234567.8901', '1 234 567.8901'],
    ['12 apples', '12 apples'],
  ]);
  table(toFixed10, [
    [12.5, '12.5'],
    [3, '3'],
    [1.239, '1.24'],
    [1.005, '1.01'],
  ]);
  expect([vatAmount(25, 12500), vatAmount('25', 12500), vatAmount(0, 12500), vatAmount(null, 1)]).toEqual([
    '25',
    '25',
    0,
    0,
  ]);
});

it.each([
  [true, '09:05', '13:05'],
  [false, '9:05 AM', '1:05 PM'],
])(
  'shows times by the phone clock, also a bare hour and minute (24 hours: %p)',
  async (is24Hour, morning, afternoon) => {
    await jest.isolateModulesAsync(async () => {
      const { device } = await import('@/platform/device');
      jest.spyOn(device, 'uses24HourClock').mockReturnValue(is24Hour);
      const format = await import('@/core/format');
      expect(format.formatTimeMoment({ hour: '9', minute: 5 })).toBe(morning);
      expect(format.formatTimeMoment(dayjs.utc('2024-03-10T13:05:00Z'))).toBe(afternoon);
    });
  },
);

it('shapes texts', () => {
  expect(interpolate('{a} and {b}, {a}', { a: '$&', b: 2 })).toBe('$& and 2, {a}');
  expect(['anna karin', '', 'élise'].map(getFirstName)).toEqual(['Anna', '', 'Élise']);
  const clip = (name: string) => clipLongFileNameButPreserveExtension(name, 4);
  expect(['abcd.mp4', 'abcde.f.mp4', 'abcde'].map(clip)).toEqual(['abcd.mp4', 'abcd... .mp4', 'abcd... ']);
});

it.each([
  ['tovanik.se', true],
  ['https://127.0.0.1:4000/photos/a%20b.jpg?size=72&x=1#top', true],
  ['HTTP://My-Stable.Example.COM', true],
  ['localhost', false],
  ['two words.se', false],
  ['https://-a.se', false],
  ['ftp://tovanik.se', false],
  ['tovanik.se\n', false],
  ['a'.repeat(100_000), false],
  ['a-'.repeat(50_000), false],
])('web address %.40p: %p', (text, isUrl) => {
  const start = Date.now();
  expect(IsValidUrl(text)).toBe(isUrl);
  expect(Date.now() - start).toBeLessThan(200);
});

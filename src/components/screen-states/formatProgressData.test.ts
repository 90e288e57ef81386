import { formatProgressData } from '.';

test.each([
  [0.456, 65_000, 2048, '46% time left: 00:01:05, speed: 2 Mbps'],
  [0, 0, 0.5, '0% time left: 00:00:00, speed: 512 bps'],
  [1, 3_600_000, 1_048_576, '100% time left: 01:00:00, speed: 1 Gbps'],
])('writes the course of an upload at %s', (progress, timeLeft, uploadSpeedKbps, line) => {
  expect(formatProgressData({ progress, timeLeft, uploadSpeedKbps })).toBe(line);
});

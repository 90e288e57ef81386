import { audioQuality, getAvgStats, videoQuality } from './qualityGrades';

const first = { time: 1000, bytesReceived: 4000, packetsLost: 1, packetsReceived: 10 };

it.each([
  ['one sample', undefined, {}],
  [
    'two samples',
    { time: 3000, bytesReceived: 4000 + 250 * 1024, packetsLost: 1, packetsReceived: 300 },
    { bitRate: '1000.00', packetsLostPercent: '0.33' },
  ],
  ['no packets', { ...first, time: 2000, packetsLost: 0, packetsReceived: 0 }, { bitRate: '0.00' }],
  ['no time between them', { ...first, bytesReceived: 5000 }, { packetsLostPercent: '10.00' }],
])('averages %s', (_, last, stats) => {
  expect(getAvgStats({ first, last })).toEqual(stats);
});

it.each([
  ['video', '1000.01', '0.49', 'Excellent'],
  ['video', '1000.00', '0.00', 'Medium'],
  ['video', '1500.00', '0.50', 'Medium'],
  ['video', '500.00', '3.00', 'Poor'],
  ['video', '350.00', '0.00', 'Poor'],
  ['video', '0.00', undefined, 'Poor'],
  ['video', undefined, undefined, ''],
  ['audio', '30.01', '0.00', 'Excellent'],
  ['audio', '26.00', '1.00', 'Medium'],
  ['audio', '25.00', '1.00', 'Poor'],
] as const)('grades %s at %s kbps and %s percent lost as "%s"', (medium, bitRate, packetsLostPercent, grade) => {
  const quality = { video: videoQuality, audio: audioQuality }[medium];
  expect(quality({ bitRate, packetsLostPercent }).split(' ')[0]).toBe(grade);
});

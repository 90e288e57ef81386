/*
 * Fills the database with past analyses whose dates count back from `now`. Everything goes through
 * `add`, which derives the id, creation time and scatter from the number of analyses so far, then
 * lets `more` override any field. The sessions come first, then single cases with fixed ids, then
 * what the trainer made or sent. Since the count is the seed, inserting an analysis changes the
 * generated ids and values of the later ones.
 */
import { analysisId, analysisIds, horseIds, riderId, studentIds, trainerId } from '../seedIds';
import { day } from '../time';
import { notMeasured } from './grades';
import type { Analysis, AnalysisRecords, Pace, TrackingMode } from './records';
import { finishedAnalysis, sampleHorse, sampleMetrics, sampleRider } from './samples';

const names: Record<Pace, string> = { walk: 'Walk', trot: 'Trot', canter: 'Canter', mixed: 'Mixed' };

/** Anna films on these days before today, the oldest first; she and Saga get better all the while. */
const sessions: { daysAgo: number; seat: Pace[]; saga: Pace[] }[] = [
  { daysAgo: 163, seat: ['walk', 'trot'], saga: ['trot'] },
  { daysAgo: 142, seat: ['trot'], saga: ['walk'] },
  { daysAgo: 121, seat: ['trot', 'canter'], saga: ['trot'] },
  { daysAgo: 100, seat: ['walk', 'trot'], saga: ['canter'] },
  { daysAgo: 79, seat: ['trot', 'canter'], saga: ['trot'] },
  { daysAgo: 58, seat: ['walk', 'trot'], saga: ['walk', 'trot'] },
  { daysAgo: 37, seat: ['trot', 'mixed'], saga: ['canter', 'trot'] },
  { daysAgo: 16, seat: ['walk', 'canter', 'trot'], saga: ['walk', 'trot'] },
];

export function seedAnalyses(now: number): AnalysisRecords {
  const rideAnalyses: Analysis[] = [];
  const add = (daysAgo: number, trackingMode: TrackingMode, pace: Pace, skill: number, more: Partial<Analysis>) => {
    const seed = rideAnalyses.length;
    const date = new Date(now - daysAgo * day).toISOString().slice(0, 10);
    // One millisecond more for each analysis added, so those of the same day have an order: the
    // fifth is created at 00:00:00.004 UTC and lists as newer than the fourth.
    const createdAt = new Date(Date.parse(date) + seed).toISOString();
    const metrics = sampleMetrics(trackingMode, pace, skill, seed);
    const fields = { id: `seeded-analysis-${seed}`, ownerId: riderId, name: names[pace], date, createdAt };
    rideAnalyses.push(finishedAnalysis({ ...fields, trackingMode, pace, metrics, ...more }));
  };

  const { saga: sagaId, bella } = horseIds;
  sessions.forEach(({ daysAgo, seat, saga }, session) => {
    // Rises from 0.05 in the first session to 0.75 in the eighth.
    const skill = 0.05 + session * 0.1;
    // Sessions 1, 4 and 7, counted from 0, are live.
    const videoSource = session % 3 === 1 ? 'live' : 'upload';
    for (const pace of seat) add(daysAgo, 'rider', pace, skill, { horseId: sagaId, videoSource });
    for (const pace of saga) add(daysAgo, 'horse', pace, skill, { horseId: sagaId });
  });

  // The skill of 0 has no effect here, as the metrics given replace the sampled ones. They are
  // made directly because `sampleMetrics` can't choose the right rein.
  add(79, 'horse', 'trot', 0, { horseId: bella, metrics: sampleHorse('trot', 0.4, 1, 'right') });
  add(37, 'horse', 'trot', 0, { horseId: bella, metrics: sampleHorse('trot', 0.55, 2, 'right') });
  // With 12 of 300 frames tracked and no rein, this one shows a result without measurements, and
  // so without an exercise.
  add(58, 'horse', 'mixed', 0, {
    id: analysisIds.poorHorse,
    name: 'Filmed against the sun',
    metrics: { rein: null, left: {}, right: {}, totalTimeSeconds: 10, totalFrames: 300, trackedFrames: 12 },
  });
  add(2, 'horse', 'trot', 0.88, { id: analysisIds.horse, horseId: sagaId });
  // Her result opens on the side that its clip shows: from the left and from behind one joint was hidden.
  const hidden = { foreArmPoseL: notMeasured, hipDrop: notMeasured };
  // The hidden joints are spread last to overwrite their sampled values. The other angles still
  // give the left and back views a score.
  add(2, 'rider', 'trot', 0, { id: analysisId, metrics: { ...sampleRider('trot', 0.8, 3), ...hidden } });

  // Replaces the rider as owner, whom `add` sets by default.
  const sentTo = (sharedWithId: string) => ({ ownerId: trainerId, sharedWithId });
  add(37, 'rider', 'canter', 0.6, { ...sentTo(riderId), name: 'Lesson with Erik', horseId: sagaId });
  add(16, 'rider', 'mixed', 0.7, { ...sentTo(riderId), name: 'Lesson with Erik', id: analysisIds.shared });
  // The riding goes from 0.15 to 0.69 over four lessons. The horse is filmed from the second one
  // on, at 0.35, 0.55 and 0.75.
  [66, 45, 24, 4].forEach((daysAgo, lesson) => {
    add(daysAgo, 'rider', 'trot', 0.15 + lesson * 0.18, sentTo(studentIds.karin));
    if (lesson > 0) add(daysAgo, 'horse', 'trot', 0.15 + lesson * 0.2, sentTo(studentIds.karin));
  });
  add(10, 'rider', 'canter', 0.35, sentTo(studentIds.jonas));
  add(3, 'horse', 'canter', 0.7, { ownerId: trainerId });
  add(1, 'rider', 'trot', 0.5, { ownerId: trainerId, id: analysisIds.unsent });

  return { rideAnalyses, analysisLinks: [], analysisInvitations: {} };
}

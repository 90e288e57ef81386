/*
 * Shapes stored analyses into the answers that different screens need. Small helpers look up the
 * horse and student, turn stored paths into addresses and grade the metrics; the exported views
 * combine them. They differ in how much they reveal: `analysisResults` carries scores, advice and
 * the video, whereas `eventAnalysis` and `comparisonAnalysis` give its poster without its address.
 * Nothing here checks access or changes a record, so a caller has to settle first who may see the
 * analysis.
 */
import { horseExerciseIn } from '../../reference/analyses/horseExercise';
import { adviceOn } from '../../reference/analyses/riderAdvice';
import type { Database } from '../database';
import type { Account } from '../people/records';
import { addressOf, photoAltSizes, type Reader } from '../views';
import { faultsOf, performanceOf } from './grades';
import type { Analysis } from './records';

type Place = Pick<Reader, 'origin'>;

/** Of all riders. */
const averagePerformance = { left: 0.61, back: 0.66, right: 0.59 };

/**
 * Undefined both for an analysis without a horse and for one whose horse is no longer in the
 * records; the views turn either into null.
 */
export const horseOf = (database: Database, { horseId }: Analysis) =>
  database.records.horses.find(({ id }) => id === horseId);

const studentOf = (database: Database, { sharedWithId }: Analysis) =>
  sharedWithId ? database.account(sharedWithId) : undefined;

/**
 * Without a video this gives null, which can be spread into an object without adding anything.
 */
const posterOf = ({ video }: Analysis, place: Place) =>
  video && { posterUrl: addressOf(video.poster.path, place), blurhash: video.poster.blurhash };

const videoOf = (analysis: Analysis, place: Place) =>
  analysis.video && {
    publicUrl: addressOf(analysis.video.path, place),
    durationMillis: analysis.video.durationMillis,
    ...posterOf(analysis, place),
  };

const basicsOf = ({ id, name, date, trackingMode, pace, videoSource, metrics }: Analysis) => ({
  id,
  name,
  date,
  trackingMode,
  pace,
  videoSource,
  metrics,
});

/**
 * The grades know riders' angles only. The metrics of a horse match none of them, so each view's
 * performance is null.
 */
export const scoresOf = ({ metrics }: Analysis) => ({ performance: performanceOf(metrics), averagePerformance });

/**
 * The angle is used to find the advice and is then left out; the metric name and the grade stay
 * beside the advice.
 */
export const deviationsOf = ({ metrics }: Analysis, reader: Reader) =>
  faultsOf(metrics).map(({ angle, ...fault }) => ({ ...fault, ...adviceOn(angle, reader) }));

export const studentRecord = ({ id, name, email, photo }: Account, reader: Reader) => ({
  id,
  name,
  email,
  photoAltSizes: photoAltSizes(photo, reader),
});

export function analysisListItem(database: Database, analysis: Analysis, reader: Reader) {
  const horse = horseOf(database, analysis);
  const student = studentOf(database, analysis);
  return {
    ...basicsOf(analysis),
    status: analysis.status,
    analysisVideo: videoOf(analysis, reader),
    horse: horse ? { name: horse.name, photo: photoAltSizes(horse.photo, reader) } : null,
    sharedWithStudent: student ? { id: student.id, photoAltSizes: photoAltSizes(student.photo, reader) } : null,
  };
}

export function analysisResults(database: Database, analysis: Analysis, reader: Reader) {
  const horse = horseOf(database, analysis);
  const student = studentOf(database, analysis);
  // The rein tells whether a horse was measured at all: it is null in unmeasured metrics, and then
  // there is no exercise. A rider's analysis gets none either.
  const { video, trackingMode, metrics } = analysis;
  return {
    ...basicsOf(analysis),
    ...scoresOf(analysis),
    horse: horse ? { id: horse.id, name: horse.name } : null,
    sharedWithUser: student
      ? { id: student.id, name: student.name, photoAltSizes: photoAltSizes(student.photo, reader) }
      : null,
    video: videoOf(analysis, reader),
    socialVideo: video && { publicUrl: addressOf(video.path, reader), ...posterOf(analysis, reader) },
    deviations: deviationsOf(analysis, reader),
    exercise: trackingMode === 'horse' && metrics.rein ? { data: horseExerciseIn(reader) } : null,
  };
}

/** As the diary shows it, also to others who share the horse: without the video itself. */
export function eventAnalysis(analysis: Analysis, reader: Reader) {
  // Owner and student appear by id alone, without name or photo, since others who share the horse
  // can read this.
  const { id, status, ownerId, sharedWithId, trackingMode, metrics, video, name, videoSource } = analysis;
  return {
    id,
    status,
    user: { id: ownerId },
    sharedWithUser: sharedWithId ? { id: sharedWithId } : null,
    trackingMode,
    metrics,
    video: video && { ...posterOf(analysis, reader), durationMillis: video.durationMillis },
    name,
    videoSource,
  };
}

export function comparisonAnalysis(database: Database, analysis: Analysis, place: Place) {
  const { id, name, pace, metrics } = analysis;
  const horse = horseOf(database, analysis);
  // Gives the same number for the same id, from 0 to 1,000,002. For "ab" it is 97 after the first
  // letter, then 97 * 31 + 98 = 3105. Taking the remainder at each step keeps long ids within
  // exact integers.
  const hash = [...id].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 1_000_003, 0);
  return {
    id,
    name,
    pace,
    horse: horse ? { name: horse.name } : null,
    video: posterOf(analysis, place),
    hash,
    metrics,
  };
}

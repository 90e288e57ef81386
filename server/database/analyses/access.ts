/*
 * Decides which analyses an account may list or open, and removes them with all that hangs on
 * them. Lists start from `analysesOpenTo`, which keeps what the account owns or was sent, and are
 * narrowed from there. Single analyses go through `findAnalysis`, `analysisFor` and `ownAnalysis`,
 * each stricter than the one before, and a failed check throws a refusal.
 */
import { refuse } from '../../http/refusal';
import type { Services } from '../../services';
import type { Database } from '../database';
import type { Account } from '../people/records';
import type { Analysis } from './records';

/**
 * The id settles what date and creation time leave equal, so the order doesn't depend on how the
 * records are stored.
 */
const newestFirst = (one: Analysis, other: Analysis) =>
  other.date.localeCompare(one.date) || other.createdAt.localeCompare(one.createdAt) || other.id.localeCompare(one.id);

export const isFinished = ({ status }: Analysis) => status === 'paid';

/** All that the person made or was sent, the newest first. */
export const analysesOpenTo = (database: Database, { id }: Account) =>
  database.records.rideAnalyses
    .filter(({ status, ownerId, sharedWithId }) => status !== 'waiting' && (ownerId === id || sharedWithId === id))
    .sort(newestFirst);

/** A person's own list, which an analysis leaves when it is sent on; or what a trainer has sent to one student. */
export function analysesOf(database: Database, account: Account, studentId?: string): Analysis[] {
  if (studentId && account.type !== 'Trainer') throw refuse(403, 'TRAINERS_ONLY');
  const wanted = studentId ?? account.id;
  // The recipient takes precedence over the owner. If trainer T sends an analysis to S, the value
  // is S: it leaves T's own list, stands in S's, and is found when T asks for S.
  return analysesOpenTo(database, account).filter(({ ownerId, sharedWithId }) => (sharedWithId ?? ownerId) === wanted);
}

export const hasSentAnalysis = (database: Database, trainerId: string, studentId: string) =>
  database.records.rideAnalyses.some(
    ({ ownerId, sharedWithId }) => ownerId === trainerId && sharedWithId === studentId,
  );

export const findAnalysis = (database: Database, analysisId: string) =>
  database.records.rideAnalyses.find(({ id }) => id === analysisId);

/**
 * Unlike the lists, this also finds an analysis that still waits for its video.
 */
export function analysisFor(database: Database, analysisId: string, { id }: Account): Analysis {
  const analysis = findAnalysis(database, analysisId);
  if (!analysis) throw refuse(404, 'ANALYSIS_DOES_NOT_EXIST');
  if (analysis.ownerId !== id && analysis.sharedWithId !== id) throw refuse(403, 'NOT_YOUR_ANALYSIS');
  return analysis;
}

/**
 * A student to whom it was sent passes `analysisFor` but is refused here.
 */
export function ownAnalysis(database: Database, analysisId: string, account: Account): Analysis {
  const analysis = analysisFor(database, analysisId, account);
  if (analysis.ownerId !== account.id) throw refuse(403, 'NOT_YOUR_ANALYSIS');
  return analysis;
}

/** Those that no diary event has gathered yet. */
export const looseAnalysesOf = (database: Database, account: Account) =>
  analysesOf(database, account).filter(({ eventId }) => eventId === null);

/** Their status documents, public links and uploaded videos go with them. */
export async function removeAnalyses({ database, files, analyser }: Services, analyses: Analysis[]): Promise<void> {
  const { records } = database;
  const gone = new Set(analyses.map(({ id }) => id));
  // The records change before anything is awaited, so a failing file removal leaves no analysis
  // that points to a missing file.
  records.rideAnalyses = records.rideAnalyses.filter(({ id }) => !gone.has(id));
  records.analysisLinks = records.analysisLinks.filter(({ analysisId }) => !gone.has(analysisId));
  for (const id of gone) analyser.forget(id);
  // A missing path becomes an empty string, which the test for `/files/` drops. The same test
  // spares the sample clips under `/pictures/`, which many analyses share.
  const paths = analyses.flatMap(({ video, awaitedFile }) => [video?.path ?? '', awaitedFile ?? '']);
  await Promise.all(paths.filter((path) => path.startsWith('/files/')).map((path) => files.remove(path)));
}

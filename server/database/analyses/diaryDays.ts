import type { Database } from '../database';
import type { Account } from '../people/records';
import { looseAnalysesOf } from './access';
import { horseOf } from './views';

/** The days with analyses that no event gathers. One without a horse stands in every horse's diary. */
export function analysisDays(database: Database, account: Account, horseIds: Set<string>, from: string, to: string) {
  const counts = new Map<string, number>();
  for (const analysis of looseAnalysesOf(database, account).reverse()) {
    const horse = horseOf(database, analysis);
    const { date } = analysis;
    if (date >= from && date <= to && (!horse || horseIds.has(horse.id))) counts.set(date, (counts.get(date) ?? 0) + 1);
  }
  return [...counts].map(([date, analysesCount]) => ({ date, analysesCount }));
}

/** Those without a horse get the event's. */
export function gatherAnalyses(
  database: Database,
  account: Account,
  day: string,
  event: { id: string; horseId: string },
) {
  for (const analysis of looseAnalysesOf(database, account).filter(({ date }) => date === day)) {
    analysis.eventId = event.id;
    analysis.horseId = horseOf(database, analysis)?.id ?? event.horseId;
  }
}

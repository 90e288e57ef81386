import { interests } from '../../reference/people';
import type { Database } from '../database';

export function trainersTeaching(database: Database, interestIds: number[]) {
  const wanted = interests.filter(({ id }) => interestIds.includes(id)).flatMap(({ competences }) => competences);
  return database.records.accounts.filter(
    ({ type, trainer }) => type === 'Trainer' && trainer.competences.some((id) => wanted.includes(id)),
  );
}

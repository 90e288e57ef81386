import { refuse } from '../../http/refusal';
import type { Database } from '../database';
import type { Account, Role } from './records';

export function personIn(database: Database, role: Role, id: string): Account {
  const account = database.account(id);
  if (account?.type !== role) throw refuse(404, `${role.toUpperCase()}_DOES_NOT_EXIST`);
  return account;
}

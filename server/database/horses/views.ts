import type { Database } from '../database';
import { addressOf, photoAltSizes, type Reader } from '../views';
import { allowedActions } from './access';
import type { Horse } from './records';

export function horseView(database: Database, horse: Horse, reader: Reader) {
  const { photo, ...fields } = horse;
  const owner = database.account(horse.ownerId);
  const isOwn = horse.ownerId === reader.account.id;
  return {
    ...fields,
    owner: {
      id: horse.ownerId,
      name: owner?.name ?? '',
      photoAltSizes: photoAltSizes(owner?.photo ?? null, reader),
    },
    avatar: addressOf(photo?.path ?? null, reader),
    photoAltSizes: photoAltSizes(photo, reader),
    isSharedWithMe: !isOwn,
    isReadOnly: false,
    sharedWith: null,
    sharedBy: isOwn ? null : (owner?.name ?? null),
    allowedActions: allowedActions(database, horse, reader.account),
  };
}

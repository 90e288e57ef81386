import { refuse } from '../http/refusal';
import type { Database } from './database';
import type { Account, Horse } from './records';
import { addressOf, photoAltSizes, type Reader } from './views';

export function ownHorse(database: Database, horseId: string, account: Account): Horse {
  const horse = database.records.horses.find(({ id }) => id === horseId);
  if (!horse) throw refuse(404, 'HORSE_DOES_NOT_EXIST');
  if (horse.ownerId !== account.id) throw refuse(403, 'NOT_YOUR_HORSE');
  return horse;
}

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
    isReadOnly: !isOwn,
    sharedWith: null,
    sharedBy: isOwn ? null : (owner?.name ?? null),
    allowedActions: {
      createEvents: isOwn,
      createBooking: isOwn,
      updateHorse: isOwn,
      updateEvents: isOwn,
      deleteEvents: isOwn,
      readEventsAttachments: isOwn,
      privateNotes: isOwn,
    },
  };
}

import { dequal } from 'dequal/lite';
import type { HorseEventRecord, HorseEventWriteBody } from '@/core/api';

type Patch<Body> = Partial<Omit<Body, 'newAttachments' | 'removedAttachments'>>;

/** The fields that differ from the stored event. Files go their own way. */
export const createPatch = <Body extends HorseEventWriteBody>(
  event: HorseEventRecord,
  { newAttachments: _new, removedAttachments: _removed, ...fields }: Body,
  { hasPrivateNotes }: { hasPrivateNotes: boolean },
) =>
  Object.fromEntries(
    Object.entries(fields)
      // A form that hides the notes holds an empty text, which would blank the owner's.
      .filter(([name]) => hasPrivateNotes || name !== 'privateNotes')
      .filter(([name, value]) => !dequal(value, Reflect.get(event, name))),
  ) as Patch<Body>;

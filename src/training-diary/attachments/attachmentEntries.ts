import type { PickedFile } from '@/components/files';
import type { HorseEventAttachment, PickedAttachment, RemovedAttachment } from '@/core/api';

export const AttachmentStatus = {
  ORIGINAL: 'ORIGINAL',
  JUST_PICKED: 'JUST_PICKED',
  JUST_REMOVED: 'JUST_REMOVED',
} as const;

type OriginalAttachment = HorseEventAttachment & { status: typeof AttachmentStatus.ORIGINAL };

/** A file of the event form. A stored file that was removed stays in the list until the save deletes it. */
export type AttachmentEntry = OriginalAttachment | PickedAttachment | RemovedAttachment;

export const withPickedFiles = (entries: readonly AttachmentEntry[], files: PickedFile[]): AttachmentEntry[] => [
  ...entries,
  ...files.map((file) => ({ ...file, fileUrl: file.uri, status: AttachmentStatus.JUST_PICKED })),
];

export const withoutEntry = (entries: readonly AttachmentEntry[], removed: AttachmentEntry): AttachmentEntry[] =>
  entries.flatMap((entry): AttachmentEntry[] => {
    if (entry !== removed) return [entry];
    return entry.status === AttachmentStatus.ORIGINAL ? [{ ...entry, status: AttachmentStatus.JUST_REMOVED }] : [];
  });

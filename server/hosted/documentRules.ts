import type { DocumentData } from './protocol';

export type DocumentAction = 'read' | 'create' | 'replace' | 'update';

/**
 * Who may do what with a document: a chat belongs to its two people (its id is made of their ids),
 * a visit mark to the visitor, and an analysis status, written by the server alone, to the rider.
 */
export function isAllowed(
  userId: string,
  action: DocumentAction,
  path: string[],
  data: DocumentData | undefined,
): boolean {
  const [collection, id = '', subcollection] = path;
  if (collection === 'chats') {
    const isMember = id.split('_').includes(userId);
    if (subcollection === undefined) return isMember && action !== 'update';
    if (subcollection !== 'messages' || !isMember) return false;
    return action === 'create' ? authorOf(data) === userId : action === 'read' || action === 'update';
  }
  if (collection === 'visitedChats') return id === userId && subcollection === 'chats';
  if (collection === 'analysesStatuses') return action === 'read' && (!data || data.userId === userId);
  return false;
}

/** A message stays as it was sent; only its question gets an answer. */
export const isChangeable = (field: string) => field === 'question.answer';

export function authorOf(message: DocumentData | undefined): unknown {
  const user = message?.user;
  return typeof user === 'object' && user !== null && '_id' in user ? user._id : undefined;
}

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
    const isMember = isChatMember(id, userId);
    if (subcollection === undefined) return isMember && action !== 'update';
    if (subcollection !== 'messages' || !isMember) return false;
    return action === 'create' ? authorOf(data) === userId : action === 'read' || action === 'update';
  }
  if (collection === 'visitedChats') return id === userId && subcollection === 'chats';
  if (collection === 'analysesStatuses') return action === 'read' && (!data || data.userId === userId);
  return false;
}

export const isChatMember = (chatId: string, userId: string) => {
  const people = chatId.split('_');
  return people.length === 2 && people.includes(userId);
};

/** A message stays as it was sent; only its question gets an answer. */
export const isChangeable = (field: string) => field === 'question.answer';

export function authorOf(message: DocumentData | undefined): unknown {
  const user = message?.user;
  return typeof user === 'object' && user !== null && '_id' in user ? user._id : undefined;
}

import type { DocumentData } from './protocol';

export type DocumentAction = 'read' | 'create' | 'replace' | 'update' | 'delete';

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
    if (subcollection === undefined) return isMember && action !== 'delete' && action !== 'update';
    if (subcollection !== 'messages' || !isMember) return false;
    return action === 'create' ? authorOf(data) === userId : action === 'read' || action === 'update';
  }
  if (collection === 'visitedChats') return id === userId && subcollection === 'chats' && action !== 'delete';
  if (collection === 'analysesStatuses') return action === 'read' && data?.userId === userId;
  return false;
}

function authorOf(message: DocumentData | undefined): unknown {
  const user = message?.user;
  return typeof user === 'object' && user !== null && '_id' in user ? user._id : undefined;
}

import { useCallback, useEffect, useMemo, useState } from 'react';
import { logWarn } from '@/core/log';
import { type DocumentValue, documentDb, type StoredDocument } from '@/platform/document-db';
import { type ChatMessage, messagesOf } from '../chatMessage';

const PAGE = 20;

const fieldOf = (record: DocumentValue | undefined, name: string): unknown =>
  typeof record === 'object' && record !== null ? Reflect.get(record, name) : undefined;

/** Another app wrote it: a document that is no message is left out. */
const readMessage = ({ id, data: { _id, createdAt, text, user, question } }: StoredDocument): ChatMessage[] => {
  if (typeof text !== 'string' || !(createdAt instanceof Date)) return [];
  const message = {
    _id: typeof _id === 'string' ? _id : id,
    createdAt,
    text,
    user: { _id: `${fieldOf(user, '_id')}` },
  };
  if (fieldOf(question, 'type') !== 'TIMESLOT_REQUEST') return [message];
  const answer = fieldOf(question, 'answer');
  return [
    { ...message, question: { type: 'TIMESLOT_REQUEST', answer: answer === 'YES' || answer === 'NO' ? answer : null } },
  ];
};

type Page = { size: number; stored: ChatMessage[]; haveMore: boolean };

const NO_PAGE: Page = { size: 0, stored: [], haveMore: false };

/** The chat's latest messages, newest first, kept up to date. */
export const useMessages = (chatId: string) => {
  const [pageSize, setPageSize] = useState(PAGE);
  const [page, setPage] = useState<Page>();
  // Shown at once, and for as long as the connection takes to store them.
  const [outgoing, setOutgoing] = useState<ChatMessage[]>([]);

  useEffect(
    () =>
      documentDb.watch(
        messagesOf(chatId),
        { orderBy: { field: 'createdAt', descending: true }, limit: pageSize + 1 },
        (documents) => {
          const stored = documents.slice(0, pageSize).flatMap(readMessage);
          setPage({ size: pageSize, stored, haveMore: documents.length > pageSize });
          setOutgoing((waiting) => waiting.filter(({ _id }) => !stored.some((message) => message._id === _id)));
        },
        (error) => {
          logWarn('Chat', 'Live query failed', { chatId, error });
          setPage((held) => held ?? NO_PAGE);
        },
      ),
    [chatId, pageSize],
  );

  const { size, stored, haveMore } = page ?? NO_PAGE;
  return {
    messages: useMemo(() => [...outgoing, ...stored], [outgoing, stored]),
    isLoading: !page,
    haveMore,
    // Counted from the page that has come, so that asking again while waiting asks for no more.
    loadEarlier: useCallback(() => {
      if (haveMore) setPageSize(size + PAGE);
    }, [haveMore, size]),
    showOutgoing: (message: ChatMessage) => setOutgoing((waiting) => [message, ...waiting]),
    dropOutgoing: (message: ChatMessage) => setOutgoing((waiting) => waiting.filter((other) => other !== message)),
  };
};

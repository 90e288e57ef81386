import { failureStatus } from './types';

/** It need only differ from the person's other keys. A browser makes UUIDs on secure pages alone. */
const newKey = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;

let keyOfRunningCall: string | undefined;

/**
 * The server carries out a write once for a key, and answers a repeat as it did the first time. Writes that the app
 * doesn't repeat have one too: the phone's network code may send them again by itself.
 */
const idempotencyHeader = (key = keyOfRunningCall ?? newKey()) => ({ 'Idempotency-Key': key });

/** The same write after a longer time is a new one. */
const SECOND_TRY_WITHIN_MS = 10 * 60_000;

/** A gateway that got no answer either: the server behind it may have carried the write out. */
const GATEWAY_FAILURES = [502, 504];

type Write = { method: string; url: string; params: unknown; data: unknown };

/** The last write of each kind, if it got no answer. */
const unanswered = new Map<string, { content: string; key: string; sentAt: number }>();

/** "/topics/addLike/5" and "/topics/removeLike/5" both concern "topics/5": ids have digits, operations don't. */
const recordOf = (url: string) => {
  const [, family, ...rest] = url.split(/[/?&=]/);
  return [family, ...rest.filter((part) => /\d/.test(part))].join('/');
};

/** Writes without a body may undo each other, as a like and its end do. All those for one record are of one kind. */
const kindOf = ({ method, url, data }: Write) => `${method} ${data === undefined ? recordOf(url) : url}`;

/**
 * Who is told that there was no connection presses Save again, though the server may have carried the write out.
 * The second press goes under the key of the first. A PUT or a PATCH leaves the same when it comes twice.
 */
export const sendOnce = async <Answer>(
  request: Write,
  send: (header: ReturnType<typeof idempotencyHeader>) => Promise<Answer>,
) => {
  const { method, url, params, data } = request;
  const isComparable = !(data instanceof FormData);
  if (!isComparable || method === 'PUT' || method === 'PATCH') return send(idempotencyHeader());
  const kind = kindOf(request);
  const ownKey = keyOfRunningCall;
  const write = { content: JSON.stringify([url, params, data]), key: ownKey ?? newKey(), sentAt: Date.now() };
  const earlier = unanswered.get(kind);
  unanswered.delete(kind);
  const isSecondTry = earlier?.content === write.content && write.sentAt - earlier.sentAt < SECOND_TRY_WITHIN_MS;
  if (isSecondTry) write.key = earlier.key;
  try {
    const answer = await send(idempotencyHeader(write.key));
    // What was deleted may be what an unanswered write had made, and is then wanted anew.
    if (method === 'DELETE') unanswered.clear();
    return answer;
  } catch (failure) {
    const status = failureStatus(failure);
    // Without an answer the app repeats a `repeatable` call by itself; any other is left to the person.
    const isForPerson = status === undefined ? !ownKey : GATEWAY_FAILURES.includes(status);
    if (isSecondTry || isForPerson) unanswered.set(kind, write);
    throw failure;
  }
};

/** Every call of the result offers the same key, and only to what `call` sends before its first wait. */
export const repeatable = <Result>(call: () => Promise<Result>) => {
  const key = newKey();
  return () => {
    keyOfRunningCall = key;
    try {
      return call();
    } finally {
      keyOfRunningCall = undefined;
    }
  };
};

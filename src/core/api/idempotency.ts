import { failureStatus, isPassingRefusal } from './types';

type Write = { method: string; url: string; params: unknown; data: unknown };

/** It need only differ from the person's other keys. A browser makes UUIDs on secure pages alone. */
const newKey = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;

/** A gateway that got no answer either: the server behind it may have carried the write out. */
const GATEWAY_FAILURES = [502, 504];

/** A change leaves the same when it comes twice. Sent anew by hand, it may have to undo a later one. */
const isChange = ({ method }: Write) => method === 'PUT' || method === 'PATCH';

const isUnclear = (failure: unknown, write: Write, isRepeat: boolean) => {
  const status = failureStatus(failure);
  if (status === undefined) return true;
  if (isChange(write)) return false;
  // Such a refusal of a repeat says nothing about the first try.
  return GATEWAY_FAILURES.includes(status) || (isRepeat && isPassingRefusal(status));
};

let keysInUse: WriteKeys | undefined;

/**
 * The keys of what one form or press writes. The server carries out a write once for a key, and answers a repeat as it
 * did the first time. What got no clear answer keeps its key until it gets one; other content has another key.
 */
export class WriteKeys {
  private readonly unanswered = new Map<string, string[]>();

  /** `lastingKey` is for a single write whose repeat may come after a restart. */
  constructor(private readonly lastingKey?: string) {}

  /** Those of the running call, or new ones. */
  static current(): WriteKeys {
    return keysInUse ?? new WriteKeys();
  }

  /** Holds for what `call` sends before its first wait. */
  during<Result>(call: () => Result): Result {
    const outer = keysInUse;
    keysInUse = this;
    try {
      return call();
    } finally {
      keysInUse = outer;
    }
  }

  async send<Answer>(write: Write, sendUnder: (key: string) => Promise<Answer>): Promise<Answer> {
    const content = JSON.stringify(write);
    const earlierKey = this.unanswered.get(content)?.shift();
    const key = earlierKey ?? this.lastingKey ?? newKey();
    try {
      return await sendUnder(key);
    } catch (failure) {
      if (isUnclear(failure, write, earlierKey !== undefined))
        this.unanswered.set(content, [...(this.unanswered.get(content) ?? []), key]);
      throw failure;
    }
  }
}

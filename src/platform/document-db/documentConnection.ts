import { type HostedSocket, openHostedSocket } from '../browser/hostedSocket';
import { inTime } from '../in-time';

const LONGEST_WAIT_FOR_ANSWER = 10_000;

type Request = { do: string; [field: string]: unknown };
type Settle = { resolve(result: unknown): void; reject(error: Error): void };
type Call = Settle & { request: Request };
type Watch = { request: Request; onResult(result: unknown): void; onError(error: Error): void };
type Answer = { id?: number; watch?: number; result?: unknown; error?: { code: string; message: string } };

class DocumentDbError extends Error {
  override readonly name = 'DocumentDbError';
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

const notSignedIn = () => new DocumentDbError('unauthenticated', 'Sign in to the document database first.');

const soon = (answer: Promise<unknown>) =>
  inTime(answer, LONGEST_WAIT_FOR_ANSWER, new DocumentDbError('unavailable', 'The document database does not answer.'));

/** One signed-in connection. What was asked and not answered is sent again when the connection comes back. */
export class DocumentConnection {
  private socket: HostedSocket | null = null;
  private token: string | null = null;
  private signIn: (Settle & { id: number }) | null = null;
  private isSignedIn = false;
  private lastId = 0;
  private readonly calls = new Map<number, Call>();
  private readonly watches = new Map<number, Watch>();

  async open(token: string): Promise<void> {
    this.token = token;
    this.signIn?.reject(new DocumentDbError('cancelled', 'Another sign-in took its place.'));
    const accepted = new Promise<unknown>((resolve, reject) => {
      this.signIn = { id: 0, resolve, reject };
    });
    if (this.socket) this.sendSignIn();
    else {
      this.socket = openHostedSocket('documents', {
        onOpen: () => this.sendSignIn(),
        onMessage: (message) => this.receive(message as Answer),
      });
    }
    await soon(accepted);
  }

  close(error = new DocumentDbError('cancelled', 'Signed out before the answer came.')): void {
    this.socket?.close();
    this.socket = null;
    this.token = null;
    this.isSignedIn = false;
    const waiting = [this.signIn, ...this.calls.values()];
    this.signIn = null;
    this.calls.clear();
    this.watches.clear();
    for (const call of waiting) call?.reject(error);
  }

  /** Fails when no answer comes in time. */
  read(request: Request): Promise<unknown> {
    const id = this.nextId();
    return soon(this.call(id, request)).finally(() => this.calls.delete(id));
  }

  /** Waits as long as it takes: what a person wrote must not get lost. */
  write(request: Request): Promise<unknown> {
    return this.call(this.nextId(), request);
  }

  /** Waits for the sign-in. */
  watch(watch: Watch): () => void {
    const id = this.nextId();
    this.watches.set(id, watch);
    this.sendOnceSignedIn(id, watch.request);
    return () => {
      if (this.watches.delete(id)) this.sendOnceSignedIn(this.nextId(), { do: 'unwatch', watch: id });
    };
  }

  private async call(id: number, request: Request): Promise<unknown> {
    if (!this.token) throw notSignedIn();
    return new Promise((resolve, reject) => {
      this.calls.set(id, { request, resolve, reject });
      this.sendOnceSignedIn(id, request);
    });
  }

  private nextId(): number {
    this.lastId += 1;
    return this.lastId;
  }

  private sendOnceSignedIn(id: number, request: Request): void {
    if (this.isSignedIn) this.socket?.send({ id, ...request });
  }

  private sendSignIn(): void {
    this.isSignedIn = false;
    this.signIn = { resolve: () => undefined, reject: () => undefined, ...this.signIn, id: this.nextId() };
    this.socket?.send({ id: this.signIn.id, do: 'signIn', token: this.token });
  }

  private receive({ id, watch, result, error }: Answer): void {
    const failure = error && new DocumentDbError(error.code, error.message);
    if (watch !== undefined) this.watches.get(watch)?.onResult(result);
    else if (id === undefined) return;
    else if (id === this.signIn?.id) this.finishSignIn(failure);
    else if (this.watches.has(id)) this.answerWatch(id, result, failure);
    else this.answerCall(id, result, failure);
  }

  private finishSignIn(failure: Error | undefined): void {
    const { signIn } = this;
    this.signIn = null;
    if (failure) {
      signIn?.reject(failure);
      const watches = [...this.watches];
      this.close(new DocumentDbError('unauthenticated', failure.message));
      for (const [id, watch] of watches) this.watches.set(id, watch);
      return;
    }
    this.isSignedIn = true;
    for (const [id, { request }] of [...this.calls, ...this.watches]) this.sendOnceSignedIn(id, request);
    signIn?.resolve(undefined);
  }

  private answerWatch(id: number, result: unknown, failure: Error | undefined): void {
    const watch = this.watches.get(id);
    if (failure) {
      this.watches.delete(id);
      watch?.onError(failure);
    } else {
      watch?.onResult(result);
    }
  }

  private answerCall(id: number, result: unknown, failure: Error | undefined): void {
    const call = this.calls.get(id);
    this.calls.delete(id);
    if (failure) call?.reject(failure);
    else call?.resolve(result);
  }
}

export type GpsModuleEvents = {
  connected: { connectionId: string | null };
  /** `error` tells why, when the connection failed. */
  disconnected: { error?: string };
  /** `arg` is JSON text. */
  receivedMethodCall: { target: string; arg: string };
  invocationResult: { invocationId: number; error?: string };
  setTimeoutElapsed: { id: number };
};

type ForegroundServiceOptions = {
  hubUrl: string;
  accessToken: string;
  subscribeToMethods: string[];
  /** The location package, whose service it is, chooses channel and id by itself. */
  channelId: string;
  channelName: string;
  channelDescription: string;
  notificationId: number;
  notificationTitle: string;
  notificationDescription: string;
};

/** A hub connection and timers that go on while Android shows something else. */
export type GpsModule = {
  /** Answered by "connected" or "disconnected". */
  startForegroundService(options: ForegroundServiceOptions): void;
  /** Answered by exactly one "invocationResult". `args` is the JSON text of an array. */
  invokeMethod(call: { method: string; args: string; invocationId: number }): void;
  /** Answered by "connected" or "disconnected". */
  reconnect(options: { accessToken: string }): void;
  /** Answered by "disconnected". */
  stopForegroundService(): void;
  setTimeout(id: number, delayMs: number): void;
  /** Gives the operation that ends the listening. */
  addListener<Name extends keyof GpsModuleEvents>(
    name: Name,
    listener: (payload: GpsModuleEvents[Name]) => void,
  ): () => void;
};

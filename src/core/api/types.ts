export type RequestConfig = {
  method: string;
  url: string;
  baseURL: string;
  params?: QueryRecord;
  data?: unknown;
  headers: Record<string, string>;
  isAnonymous?: boolean;
  refreshTokenVersion?: number;
  retryAfterRefresh?: boolean;
};

export type QueryRecord = Record<string, string | number | boolean | null | undefined>;

export type ApiResponse<Data = unknown> = {
  status: number;
  headers: Record<string, string>;
  data: Data;
};

/** `response` is absent when no answer came. */
export class ApiFailure extends Error {
  override readonly name = 'ApiFailure';

  constructor(
    message: string,
    readonly code: string,
    readonly config: RequestConfig,
    readonly response?: ApiResponse,
    /** False for the page that a network or a gateway has put in the place of the server's answer. */
    readonly isOfServer = true,
  ) {
    super(message);
  }
}

export const isApiFailure = (error: unknown): error is ApiFailure => error instanceof ApiFailure;

/** Only then may the same request get another answer. */
export const hasNoAnswer = (error: unknown) => isApiFailure(error) && error.response === undefined;

export const failureStatus = (error: unknown) => (isApiFailure(error) ? error.response?.status : undefined);

/** Whether the server refused before it had looked at what was sent. The same may succeed later. */
export const isPassingRefusal = (status: number) => status >= 500 || [401, 408, 429].includes(status);

/** Deleted, or no longer shared with the person. */
export const isOutOfReach = (error: unknown) =>
  isApiFailure(error) && error.isOfServer && [403, 404].includes(error.response?.status ?? 0);

/** The server promises this code for an event that somebody has deleted, but no status. */
export const isEventGone = (error: unknown) => failureText(error) === 'EVENT_DOES_NOT_EXIST';

/** For a deletion that fails because the thing is gone already, by a try whose answer was lost or from another phone. */
export const ignoreGone = (error: unknown) => {
  if (failureStatus(error) !== 404 && !isEventGone(error)) throw error;
};

/** A text field of the failed answer's body, such as `error` or `error_description`. */
export const failureText = (error: unknown, field = 'error'): string | undefined => {
  const data = isApiFailure(error) ? error.response?.data : undefined;
  if (typeof data !== 'object' || data === null) return undefined;
  const value: unknown = Reflect.get(data, field);
  return typeof value === 'string' ? value : undefined;
};

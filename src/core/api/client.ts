import { i18n, timeZoneName } from '@/core/i18n/locale';
import { isIOS, settings } from '@/core/settings';
import { packageManifest } from '@/core/transfer';
import { fetchText } from '@/platform/fetch-text';
import { WriteKeys } from './idempotency';
import { withQuery } from './query';
import { TokenStore } from './tokens/TokenStore';
import { ApiFailure, type ApiResponse, failureStatus, type QueryRecord, type RequestConfig } from './types';

type Renewal = (versionOfFailedRequest: number) => Promise<void>;

let renewTokens: Renewal | undefined;

/** Called at start. An import would be a cycle: the renewal calls the server through this client. */
export const connectTokenRenewal = (renewal: Renewal) => {
  renewTokens = renewal;
};

const standardHeaders = () => ({
  'Accept-Language': i18n.locale,
  'App-Version': packageManifest.version,
  'X-Client-Platform': isIOS ? 'Ios' : 'Android',
  'X-Time-Zone': timeZoneName,
});

const withStandardHeaders = (config: RequestConfig): RequestConfig => {
  const headers = { ...config.headers, ...standardHeaders() };
  if (config.isAnonymous) return { ...config, headers };
  const { accessToken } = TokenStore.getTokens();
  return {
    ...config,
    headers: { ...headers, Authorization: `Bearer ${accessToken ?? ''}` },
    refreshTokenVersion: TokenStore.getConcurrencyVersion(),
  };
};

const readBody = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

const encodeBody = (data: unknown) =>
  data === undefined || typeof data === 'string' || data instanceof FormData ? data : JSON.stringify(data);

/**
 * When a connection breaks, an Android phone gives what had come of the answer as if that were all. And a page is no
 * answer of the server: a network that wants a sign-in, or a gateway, has put it in its place.
 */
const isOfServer = ({ headers, data }: ApiResponse, text: string) =>
  text === '' || data !== text || !(/json/i.test(headers['content-type'] ?? '') || /^\s*</.test(text));

const transport = async (config: RequestConfig): Promise<ApiResponse> => {
  const url = `${config.baseURL}/${withQuery(config.url, config.params).replace(/^\//, '')}`;
  const call = { method: config.method, headers: config.headers, body: encodeBody(config.data) };
  const { answer, text } = await fetchText(url, call).catch((error: unknown) => {
    throw new ApiFailure(error instanceof Error ? error.message : 'Network Error', 'ERR_NETWORK', config);
  });
  const response = { status: answer.status, headers: Object.fromEntries(answer.headers), data: readBody(text) };
  const isAnswer = isOfServer(response, text);
  if (answer.ok) {
    if (!isAnswer) throw new ApiFailure("The server's answer got lost", 'ERR_NETWORK', config);
    return response;
  }
  const code = answer.status < 500 ? 'ERR_BAD_REQUEST' : 'ERR_BAD_RESPONSE';
  throw new ApiFailure(`Request failed with status code ${answer.status}`, code, config, response, isAnswer);
};

/** After a 401: whether the refused request may go out again. The renewal logs its own failure. */
export const isRenewed = async (versionOfFailedRequest: number, isSamePerson: () => boolean) => {
  if (!renewTokens) return false;
  // Another person may have signed in meanwhile: the request is not theirs.
  return renewTokens(versionOfFailedRequest).then(isSamePerson, () => false);
};

const send = async (config: RequestConfig): Promise<ApiResponse> => {
  const isSamePerson = TokenStore.rememberSignIn();
  const sent = withStandardHeaders(config);
  try {
    return await transport(sent);
  } catch (failure) {
    const { refreshTokenVersion } = sent;
    const isFinal = failureStatus(failure) !== 401 || config.retryAfterRefresh;
    if (isFinal || refreshTokenVersion === undefined) throw failure;
    if (!(await isRenewed(refreshTokenVersion, isSamePerson))) throw failure;
    return send({ ...config, retryAfterRefresh: true });
  }
};

const JSON_CONTENT = { 'Content-Type': 'application/json' };

type Extras = {
  headers?: Record<string, string>;
  params?: QueryRecord;
  isAnonymous?: boolean;
  /** Carried out once, however often it comes. */
  isWrite?: boolean;
};

const request = async <Data>(method: string, url: string, data: unknown, { isWrite, ...extras }: Extras = {}) => {
  const sendWith = (header?: object) =>
    send({ method, url, data, baseURL: settings.apiUrl, ...extras, headers: { ...extras.headers, ...header } });
  const sendUnder = (key: string) => sendWith({ 'Idempotency-Key': key });
  const answer = isWrite
    ? WriteKeys.current().send({ method, url, params: extras.params, data }, sendUnder)
    : sendWith();
  // The server's answers are trusted to be what the endpoint's row says; this is the one place that takes its word.
  return (await (extras.isAnonymous ? answer : TokenStore.keepFromNextPerson(answer))) as ApiResponse<Data>;
};

const bodyOf = async <Data>(response: Promise<ApiResponse<Data>>) => (await response).data;

export const get = <Data>(url: string, params?: QueryRecord) => request<Data>('GET', url, undefined, { params });

export const getJson = <Data>(url: string, params?: QueryRecord) => bodyOf(get<Data>(url, params));

export const getUnauthorized = <Data>(url: string, params?: QueryRecord) =>
  request<Data>('GET', url, undefined, { params, isAnonymous: true });

export const getUnauthorizedJson = <Data>(url: string, params?: QueryRecord) =>
  bodyOf(getUnauthorized<Data>(url, params));

export const post = <Data>(url: string, body?: unknown, headers?: Record<string, string>, params?: QueryRecord) =>
  request<Data>('POST', url, body, { headers: { ...JSON_CONTENT, ...headers }, params, isWrite: true });

export const postJson = <Data>(url: string, body?: unknown, headers?: Record<string, string>, params?: QueryRecord) =>
  bodyOf(post<Data>(url, body, headers, params));

/** For a POST that only reads. It has no idempotency key, so its repeat is answered anew. */
export const postQuestion = <Data>(url: string, body: unknown) =>
  request<Data>('POST', url, body, { headers: JSON_CONTENT });

export const postQuestionJson = <Data>(url: string, body: unknown) => bodyOf(postQuestion<Data>(url, body));

export const postUnauthorized = <Data>(url: string, body?: unknown, headers: Record<string, string> = JSON_CONTENT) =>
  request<Data>('POST', url, body, { headers, isAnonymous: true });

export const postUnauthorizedOnce = <Data>(url: string, body: unknown) =>
  request<Data>('POST', url, body, { headers: JSON_CONTENT, isAnonymous: true, isWrite: true });

export const put = <Data>(url: string, body?: unknown) =>
  request<Data>('PUT', url, body, { headers: JSON_CONTENT, isWrite: true });

export const putJson = <Data>(url: string, body?: unknown) => bodyOf(put<Data>(url, body));

export const patch = <Data>(url: string, body?: unknown, params?: QueryRecord) =>
  request<Data>('PATCH', url, body, { headers: JSON_CONTENT, params, isWrite: true });

export const remove = <Data>(url: string, body?: unknown) =>
  request<Data>('DELETE', url, body, { headers: JSON_CONTENT, isWrite: true });

/**
 * The browser and the phone write the boundary of a multipart form into the content type themselves. It carries files,
 * which may be stored twice.
 */
export const postForm = <Data>(url: string, form: FormData) => request<Data>('POST', url, form);

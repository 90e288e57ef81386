import type { QueryRecord } from './types';

const encode = encodeURIComponent;

/** Entries without a value are left out: optional filters rely on it. */
export const withQuery = (path: string, params: QueryRecord = {}) => {
  const pairs = Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encode(name)}=${encode(String(value))}`);
  if (pairs.length === 0) return path;
  return `${path}${path.includes('?') ? '&' : '?'}${pairs.join('&')}`;
};

/** A path whose inserted values are percent-encoded: path`/users/${id}`. */
export const path = (texts: TemplateStringsArray, ...values: (string | number | boolean)[]) =>
  texts.reduce((built, text, index) => `${built}${encode(String(values[index - 1]))}${text}`);

/** One `name=value` pair per element. */
export const repeated = (name: string, values: readonly (string | number)[]) =>
  values.map((value) => `${name}=${encode(String(value))}`).join('&');

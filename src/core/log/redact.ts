const MASK = '***';
const MOST_VALUES = 5000;

const SECRET_FIELD = /token|passw(?:or)?d|secret|authorization|bearer|cookie|credential|messageText/i;

const SECRET_NAME = '(?:(?:token|passw(?:or)?d|secret|authorization)[\\w.-]{0,40}|sig(?:nature)?)';
const IN_QUERY = '[^\\s"\'<>#\\\\]*';
const SIGNATURE = '(?:sig|signature|expires|x-amz-[\\w-]+|x-goog-[\\w-]+)';

const secretsInText: [RegExp, string][] = [
  // Whoever holds a signed storage link may read or write the file: nothing of its query is harmless.
  [new RegExp(`\\?(?=(?:${IN_QUERY}&)?${SIGNATURE}=)${IN_QUERY}`, 'gi'), `?${MASK}`],
  [/\bbearer\s+[\w.~+/=-]+/gi, `Bearer ${MASK}`],
  [/\beyJ[\w-]+\.[\w-]+(?:\.[\w-]*)?/g, MASK],
  // The payment provider's code quotes a client secret or a short-lived key that it refuses.
  [/\b((?:pi|seti)_[^\W_]+_secret|ek_(?:test|live))_\w+/g, MASK],
  // JSON inside a text, also when it was written as a text once more: its quotes then carry backslashes.
  [new RegExp(`(${SECRET_NAME}(\\\\*)"\\s*:\\s*\\2")[\\s\\S]*?(?:(?<!\\\\)\\2"|$)`, 'gi'), `$1${MASK}$2"`],
  // A query, a form body, or a link that stands percent-encoded in another one.
  [new RegExp(`(${SECRET_NAME}(?:=|%3D))[^&\\s"'<>#\\\\]+`, 'gi'), `$1${MASK}`],
];

export const redactText = (text: string): string =>
  secretsInText.reduce((clean, [secret, replacement]) => clean.replace(secret, replacement), text);

const ownFields = (value: object): [string, unknown][] =>
  Object.keys(value).map((name) => {
    try {
      return [name, Reflect.get(value, name)];
    } catch {
      return [name, '[unreadable]'];
    }
  });

/** Numbers and flags under such a name, as in `tokenVersion`, are no secrets. */
const isTextOrRecord = (value: unknown) => Boolean(value) && (typeof value === 'string' || typeof value === 'object');

const hasToJson = (value: object): value is { toJSON(): unknown } =>
  'toJSON' in value && typeof value.toJSON === 'function';

/**
 * A copy that JSON can hold and that tells no secret: no token, password, bearer or signed link.
 * `reduce` may exchange a record before it is copied.
 */
export const redact = (data: unknown, reduce: (value: object) => object = (value) => value): unknown => {
  const holders: object[] = [];
  let count = 0;

  const copyObject = (value: object): unknown => {
    if (holders.includes(value)) return '[circular]';
    holders.push(value);
    try {
      const reduced = reduce(value);
      if (hasToJson(reduced)) return copy(reduced.toJSON());
      if (Array.isArray(reduced)) return reduced.map((entry) => copy(entry));
      return Object.fromEntries(
        ownFields(reduced).map(([name, field]) => [
          name,
          SECRET_FIELD.test(name) && isTextOrRecord(field) ? MASK : copy(field),
        ]),
      );
    } catch {
      return '[unreadable]';
    } finally {
      holders.pop();
    }
  };

  const copy = (value: unknown): unknown => {
    count += 1;
    if (count > MOST_VALUES) return '[cut]';
    if (typeof value === 'string') return redactText(value);
    if (typeof value === 'bigint') return String(value);
    return typeof value === 'object' && value !== null ? copyObject(value) : value;
  };

  return copy(data);
};

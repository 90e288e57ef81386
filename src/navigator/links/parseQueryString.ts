/** A link may name its parameters as it likes: without a prototype none of them hides an inherited field. */
export const createParams = <Value>(...sources: (Record<string, Value> | undefined)[]): Record<string, Value> =>
  Object.assign(Object.create(null), ...sources);

/** `query` begins with "?". Fails at a malformed percent escape. */
export const parseQueryString = (query?: string): Record<string, string> => {
  const params = createParams<string>();
  for (const piece of query ? query.slice(1).split('&') : []) {
    const [key = '', ...value] = piece.split('=');
    if (key) params[key] = decodeURIComponent(value.join('='));
  }
  return params;
};

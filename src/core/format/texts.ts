export const upperFirstLetter = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

export const getFirstName = (fullName: string): string => upperFirstLetter(fullName.split(' ', 1)[0] ?? '');

/** Fills the first "{name}" of each value. */
export const interpolate = (text: string, values: Record<string, string | number>): string =>
  Object.entries(values).reduce(
    // A function, since a text such as "$&" has a meaning as a replacement.
    (filled, [name, value]) => filled.replace(`{${name}}`, () => String(value)),
    text,
  );

export const clipLongFileNameButPreserveExtension = (name: string, limit: number): string => {
  const point = name.lastIndexOf('.');
  const base = point < 0 ? name : name.slice(0, point);
  return base.length > limit ? `${base.slice(0, limit)}... ${name.slice(base.length)}` : name;
};

const LABEL = '[a-z\\d](?:[a-z\\d-]*[a-z\\d])?';
const HOST = `(?:(?:${LABEL}\\.)+[a-z]{2,}|(?:\\d{1,3}\\.){3}\\d{1,3})`;
const PATH = '(?:/[-a-z\\d%_.~+]*)*';
const QUERY = '(?:\\?[;&a-z\\d%_.~+=-]*)?';
const FRAGMENT = '(?:#[-a-z\\d_]*)?';
const urlPattern = new RegExp(`^(?:https?://)?${HOST}(?::\\d+)?${PATH}${QUERY}${FRAGMENT}$`, 'i');

export const IsValidUrl = (text: string): boolean => urlPattern.test(text);

import { type Dictionary, translations } from './dictionaries';
import { i18n } from './locale';
import type { ListKey, TextKey, TextScope } from './textKeys';

export type TextValues = { count?: number; [placeholder: string]: string | number | undefined };
type Options = TextValues & { scope?: string; defaultValue?: string };
type TextList = (string | string[])[];

const isRecord = (value: unknown): value is Dictionary =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const walk = (dictionary: Dictionary | undefined, fullKey: string): unknown =>
  fullKey
    .split('.')
    .reduce<unknown>(
      (node, part) => (isRecord(node) && Object.hasOwn(node, part) ? node[part] : undefined),
      dictionary,
    );

const fill = (text: string, values: TextValues) =>
  text.replace(/%\{(\w+)\}|\{\{(\w+)\}\}/g, (placeholder, first: string, second: string) =>
    String(values[first ?? second] ?? placeholder),
  );

const selectPlural = (group: Dictionary, count: number | undefined) => {
  if (count === 0 && 'zero' in group) return group.zero;
  return count === 1 ? group.one : group.other;
};

/**
 * Without the index it brings no texts along. That is enough for a key that the caller names, and for code that every
 * start loads but only signed-in people use.
 */
export function t(key: TextKey, options?: TextValues): string;
/** For keys that end in a server's code, which the dictionaries may lack. */
export function t(key: string, options: TextValues & { scope?: TextScope; defaultValue: string }): string;
export function t(key: ListKey): TextList;
export function t(key: string, options: Options = {}): string | TextList {
  const fullKey = options.scope ? `${options.scope}.${key}` : key;
  const found = walk(translations[i18n.locale], fullKey) ?? walk(translations.en, fullKey);
  if (Array.isArray(found)) return found;
  const text = isRecord(found) ? selectPlural(found, options.count) : found;
  if (typeof text === 'string') return fill(text, options);
  return options.defaultValue === undefined ? fullKey : fill(options.defaultValue, options);
}

/** `key` may end in a server's code; without a text of its own in the chosen language the fallback speaks. */
export const translationOrFallback = (key: string, fallbackKey: TextKey, options: TextValues = {}): string =>
  walk(translations[i18n.locale], key) ? t(key, { ...options, defaultValue: '' }) : t(fallbackKey, options);

import type { english } from './texts/en';
import type { firstEnglish } from './texts/en/first';

type Dictionary = typeof english;
type Plural = { one: string; other: string };
type TextList = readonly unknown[];
type Join<Prefix extends string, Key extends string> = Prefix extends '' ? Key : `${Prefix}.${Key}`;

type KeysTo<Kind, Node, Prefix extends string = ''> = {
  [Key in keyof Node & string]: Node[Key] extends Kind
    ? Join<Prefix, Key>
    : Node[Key] extends string | TextList | Plural
      ? never
      : KeysTo<Kind, Node[Key], Join<Prefix, Key>>;
}[keyof Node & string];

type ScopesOf<Node, Prefix extends string = ''> = {
  [Key in keyof Node & string]: Node[Key] extends string | TextList | Plural
    ? never
    : Join<Prefix, Key> | ScopesOf<Node[Key], Join<Prefix, Key>>;
}[keyof Node & string];

/** Full keys of texts and plural groups, such as "General.SERVER_ERROR". */
export type TextKey = KeysTo<string | Plural, Dictionary>;

export type FirstTextKey = KeysTo<string | Plural, typeof firstEnglish>;

/** Full keys of lists, such as "Calendar.MONTH_NAMES". */
export type ListKey = KeysTo<TextList, Dictionary>;

export type TextScope = ScopesOf<Dictionary>;

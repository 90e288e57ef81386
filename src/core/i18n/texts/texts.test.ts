/*
 * Checks that the English and Swedish dictionaries can stand in for each other. Both are flattened
 * into maps from a dotted key to a leaf, which records the kind of value and the texts in it. The
 * tests then compare the key sets, the kinds, and traits such as placeholders or line breaks on
 * the keys that both have. Deliberate differences are named in the lists of exceptions at the top.
 */
import { english } from './en';
import { swedish } from './sv';

/**
 * `kind` is a label to compare, such as "text", "list of 13" or "plural one,other"; `texts` holds
 * the strings found under the key, one for a plain text and several for a list or plural.
 */
type Leaf = { kind: string; texts: string[] };

/**
 * The key test demands exactly these differences, so an entry must also go once the other language
 * has gained the key.
 */
const ONLY_ENGLISH = ['Marnfeld.SET_HORSE.NO_RIDER_HORSES'];
const ONLY_SWEDISH = ['date.month_names', 'date.abbr_month_names'];
/**
 * Keys listed here may break their lines differently in the two languages; they are still compared
 * for placeholders, tags and end blanks.
 */
const OWN_LINE_BREAKS = ['DailyFeedPromotionBanner.SUB_TITLE'];
const OWN_END_BLANKS = ['Activity.BULK.ACCEPT.BODY'];

/**
 * Both forms must be present; an object with only one of them is walked as an ordinary group.
 */
const isPlural = (node: object) => 'one' in node && 'other' in node;

/**
 * Recurses down to the values and builds the key on the way: "Training", then "Training.GDPR",
 * then "Training.GDPR.TITLE". Strings, lists and plurals end the descent, and any other non-object
 * value is kept with its type as kind, so that it shows up in the comparison.
 */
const leaves = (node: unknown, key = ''): [string, Leaf][] => {
  if (typeof node === 'string') return [[key, { kind: 'text', texts: [node] }]];
  // The length is part of the kind, so lists of different length count as different kinds. `flat`
  // opens the inner lists that a text list may contain.
  if (Array.isArray(node)) return [[key, { kind: `list of ${node.length}`, texts: node.flat().map(String) }]];
  if (typeof node !== 'object' || node === null) return [[key, { kind: typeof node, texts: [] }]];
  // This has to come before the general case, which would split a plural into separate `.one` and
  // `.other` keys. Sorting the form names makes their written order irrelevant to the kind, while
  // an extra `zero` in one language still shows.
  if (isPlural(node))
    return [[key, { kind: `plural ${Object.keys(node).sort()}`, texts: Object.values(node).map(String) }]];
  return Object.entries(node).flatMap(([name, below]) => leaves(below, key ? `${key}.${name}` : name));
};

const english_ = new Map(leaves(english));
const swedish_ = new Map(leaves(swedish));
/**
 * The comparisons below run on common keys only, so a missing key is reported once, by the key
 * test.
 */
const shared = [...english_.keys()].filter((key) => swedish_.has(key));

/**
 * Returns the shared keys whose texts differ in the given trait, leaving out the exceptions.
 */
const differing = (exceptions: string[], trait: (text: string) => unknown) =>
  shared.filter((key) => {
    // The trait is taken from each text of the leaf, and JSON lets nested arrays be compared by
    // content. Plural forms are paired by position, so `one` and `other` need the same written
    // order in both languages.
    const traits = [english_, swedish_].map((texts) => JSON.stringify(texts.get(key)?.texts.map(trait)));
    return traits[0] !== traits[1] && !exceptions.includes(key);
  });

/**
 * Sorting allows a translation to move its placeholders around, while a lost or doubled one still
 * makes a difference. `match` gives null when nothing fits, hence the empty list.
 */
const marks = (pattern: RegExp) => (text: string) => (text.match(pattern) ?? []).sort();

describe('the two dictionaries', () => {
  it('hold the same keys', () => {
    const missing = (from: Map<string, Leaf>, other: Map<string, Leaf>) =>
      [...other.keys()].filter((key) => !from.has(key));
    // This direction is not sorted, so several entries in ONLY_ENGLISH would have to follow the
    // order of the English dictionary.
    expect(missing(swedish_, english_)).toEqual(ONLY_ENGLISH);
    expect(missing(english_, swedish_).sort()).toEqual([...ONLY_SWEDISH].sort());
  });

  it('give each key the same kind of value', () => {
    expect(shared.filter((key) => english_.get(key)?.kind !== swedish_.get(key)?.kind)).toEqual([]);
  });

  it.each([
    ['placeholders', [], marks(/%?\{+\w+\}+/g)],
    ['marked runs', [], marks(/<\/?\w+>/g)],
    ['line breaks', OWN_LINE_BREAKS, (text: string) => text.split('\n').length],
    ['blanks at the ends', OWN_END_BLANKS, (text: string) => [text.match(/^\s*/)?.[0], text.match(/\s*$/)?.[0]]],
  ])('agree in %s', (_, exceptions, trait) => {
    expect(differing(exceptions, trait)).toEqual([]);
  });

  it('leave no text empty', () => {
    // Only plain texts are examined, so the filler at the start of the month lists is not
    // reported.
    const empty = (texts: Map<string, Leaf>) =>
      [...texts].filter(([, leaf]) => leaf.kind === 'text' && leaf.texts[0]?.trim() === '');
    expect([...empty(english_), ...empty(swedish_)]).toEqual([]);
  });

  // Screens choose icons and tabs by comparing these texts.
  it.each([
    [['PremiumCRM.SESSIONS', 'PremiumCRM.INCOME']],
    [['Calendar.TIME', 'Calendar.LOCATION', 'Calendar.REPEAT', 'Activity.TRAINER']],
  ])('keep apart the Swedish texts that screens compare: %s', (keys) => {
    const texts = keys.map((key) => swedish_.get(key)?.texts[0]);
    // A single mistyped key would give one `undefined`, which still counts as a distinct value in
    // the set below; this check catches it.
    expect(texts).not.toContain(undefined);
    expect(new Set(texts).size).toBe(keys.length);
  });
});

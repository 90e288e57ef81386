import type { ItemOfType } from './queueItem';

/** Long enough for the next screen to ask for the clip that the last one let go. */
const DELETION_DELAY_MILLIS = 5000;

type Item = ItemOfType<'liveVideoSync'>;

type Entry = {
  id: string;
  item: Item;
  deleteCallback(id: string, item: Item): void;
  referencesCount: number;
  deleteTimeout?: ReturnType<typeof setTimeout>;
};

let entries: Entry[] = [];

const entryOf = (id: string) => entries.find((entry) => entry.id === id);

/** Counts who still needs the clip of an analysis on the phone. */
export const LiveVideoReferences = {
  registerItem(id: string, item: Item, deleteCallback: Entry['deleteCallback']) {
    entries.push({ id, item, deleteCallback, referencesCount: 0 });
  },

  has: (id: string) => entryOf(id) !== undefined,

  acquireReference(id: string): Item | null {
    const entry = entryOf(id);
    if (!entry) return null;
    entry.referencesCount += 1;
    clearTimeout(entry.deleteTimeout);
    entry.deleteTimeout = undefined;
    return entry.item;
  },

  releaseReference(id: string) {
    const entry = entryOf(id);
    if (!entry) return;
    entry.referencesCount -= 1;
    if (entry.referencesCount > 0 || entry.deleteTimeout !== undefined) return;
    entry.deleteTimeout = setTimeout(() => {
      entries = entries.filter((other) => other !== entry);
      entry.deleteCallback(id, entry.item);
    }, DELETION_DELAY_MILLIS);
  },

  getReferencedItems: () => entries.map(({ item }) => item),
};

export const isDriven = new URLSearchParams(window.location.search).get('driver') === '1';

type JournalEntry = { kind: string; detail: unknown };

/** What the app asked of the phone, for checks to read. Kept only while a driver is asked for. */
export const journal: JournalEntry[] = [];

export const note = (kind: string, detail: unknown) => {
  if (isDriven) journal.push({ kind, detail });
};

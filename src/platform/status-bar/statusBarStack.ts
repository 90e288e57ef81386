import type { StatusBarSettings } from './contract';

type Entry = { settings: StatusBarSettings };

/** What a later entry leaves open stays as an earlier one set it. */
export const createStatusBarStack = (apply: (settings: StatusBarSettings) => void) => {
  let entries: Entry[] = [];
  const applyAll = () => apply(Object.assign({}, ...entries.map(({ settings }) => settings)));

  return {
    push: (settings: StatusBarSettings) => {
      const entry: Entry = { settings };
      entries = [...entries, entry];
      applyAll();
      return {
        change: (next: StatusBarSettings) => {
          entry.settings = next;
          applyAll();
        },
        remove: () => {
          entries = entries.filter((other) => other !== entry);
          applyAll();
        },
      };
    },
  };
};

interface ChecklistItem {
  id: string;
  name: string;
}

/** A list that somebody made. The standard ones stand in `server/reference`. */
export interface Checklist {
  id: string;
  name: string;
  userId: string;
  items: ChecklistItem[];
  /** They may use and change the list, but neither take an item from it nor delete it. */
  sharedWith: string[];
  lastChange: { isCreation: boolean; date: string; userId: string };
}

export interface ChecklistRecords {
  /** The newest first. */
  checklists: Checklist[];
}

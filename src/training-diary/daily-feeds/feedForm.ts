import type { Form } from '@/components/inputs/form';
import type { DailyFeed, DailyFeedBody, DailyFeedLine } from '@/core/api';
import { mixed, object } from '@/core/forms';

/** `key` keeps the inputs with their line when one above it goes; it is not sent. */
type FormLine = DailyFeedLine & { key: number };
export type LineField = keyof DailyFeedLine;
export type LineGroup = 'hayFeeds' | 'hardFeeds' | 'supplements';

type Time = { hour: number; minute: number };

type FeedFormValues = Omit<DailyFeedBody, 'time' | LineGroup> &
  Record<LineGroup, FormLine[]> & {
    /** The empty text once it was reset. */
    time: Time | '' | null;
  };

export type FeedForm = Form<FeedFormValues>;

const emptyLine = { name: null, amount: null };

const parseStringToTimeObject = (text: string | null | undefined): Time | null => {
  if (!text) return null;
  const [hour = 0, minute = 0] = text.split(':').map((part) => Number.parseInt(part, 10));
  return { hour, minute };
};

export const mapFeedToValues = (feed: DailyFeed, allowedToEditHorse: boolean): FeedFormValues => {
  const { id, templateId, horseId, authorId, name, notes } = feed;
  const linesOf = (group: LineGroup) =>
    (feed[group] ?? (allowedToEditHorse ? [emptyLine] : [])).map((line, key) => ({ ...line, key }));
  return {
    id,
    templateId,
    horseId,
    authorId,
    name,
    time: parseStringToTimeObject(feed.time),
    hayFeeds: linesOf('hayFeeds'),
    hardFeeds: linesOf('hardFeeds'),
    supplements: linesOf('supplements'),
    notes,
  };
};

export const mapValuesToFeed = (values: FeedFormValues): DailyFeedBody => {
  const linesOf = (group: LineGroup) => values[group].map(({ key: _, ...line }) => line);
  return {
    ...values,
    time: values.time ? `${values.time.hour}:${values.time.minute}:00` : undefined,
    hayFeeds: linesOf('hayFeeds'),
    hardFeeds: linesOf('hardFeeds'),
    supplements: linesOf('supplements'),
  };
};

export const validationSchema = object({ time: mixed().required('General.REQUIRED_FIELD') });

/** A group grows when its last line is complete, and loses a half-filled line that is emptied, but never its only one. */
export const changeLine = (lines: FormLine[], key: number, field: LineField, value: string | null): FormLine[] => {
  const line = lines.find((other) => other.key === key);
  if (!line) return lines;
  if (lines.length > 1 && !value && !(line.name && line.amount)) return lines.filter((other) => other !== line);
  const changed = { ...line, [field]: value };
  const next = lines.map((other) => (other === line ? changed : other));
  const isLastComplete = line === lines.at(-1) && changed.name && changed.amount;
  return isLastComplete ? [...next, { ...emptyLine, key: key + 1 }] : next;
};

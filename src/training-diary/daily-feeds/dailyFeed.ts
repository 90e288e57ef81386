import type { DailyFeed, DailyFeedLine } from '@/core/api';

export const DailyFeedType = {
  BREAKFAST: 'breakfast',
  LUNCH: 'lunch',
  EVENING: 'evening',
  NIGHT: 'night',
  /** Never from the server: a meal that the person is about to add. */
  NEW: 'new',
} as const;

export const hasContent = ({ name, amount }: DailyFeedLine) => Boolean(name || amount);

/** What a meal consists of: hay, then hard feed, then supplements. */
export const linesOf = ({ hayFeeds, hardFeeds, supplements }: DailyFeed) =>
  [hayFeeds, hardFeeds, supplements].flatMap((lines) => lines ?? []).filter(hasContent);

/** 07:30:00 gives 07.30; the parts stay as they stand. */
export const formatTimeString = (time: string | null | undefined) => time?.split(':', 2).join('.') ?? '';

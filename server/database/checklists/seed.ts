/*
 * Builds two seeded checklists, one of the rider's own and one that a friend shares with them.
 */
import { friendId, riderId } from '../seedIds';
import { day } from '../time';
import type { Checklist, ChecklistRecords } from './records';

export function seedChecklists(now: number): ChecklistRecords {
  // Item ids count from 1, as in `seeded-lesson-1`. The owner stands as the author of the last
  // change.
  const checklist = (id: string, name: string, userId: string, daysAgo: number, items: string[]): Checklist => ({
    id,
    name,
    userId,
    items: items.map((item, index) => ({ id: `${id}-${index + 1}`, name: item })),
    sharedWith: [],
    lastChange: { isCreation: true, date: new Date(now - daysAgo * day).toISOString(), userId },
  });
  // The order is by age, 12 days before 40, as `ChecklistRecords` wants the newest first.
  return {
    checklists: [
      checklist('seeded-lesson', 'Lesson away', riderId, 12, [
        'Dressage saddle',
        'White boots',
        'Cooler rug',
        'Hay net',
        'Carrots for Saga',
      ]),
      {
        ...checklist('seeded-trailer', 'Trailer check', friendId, 40, [
          'Tyre pressure',
          'Lights',
          'Breakaway cable',
          'Fresh shavings',
        ]),
        sharedWith: [riderId],
      },
    ],
  };
}

import { seedAchievements } from './achievements/seed';
import { seedAnalyses } from './analyses/seed';
import { seedArchives } from './archives/seed';
import { seedBookings } from './bookings/seed';
import { seedChecklists } from './checklists/seed';
import { seedDiary } from './diary/seed';
import { seedHorses } from './horses/seed';
import { seedHosted } from './hosted/seed';
import { seedOnboarding } from './onboarding/seed';
import { seedPayments } from './payments/seed';
import { seedPeople } from './people/seed';
import { seedRides } from './rides/seed';
import { seedSummaries } from './summaries/seed';
import { seedTopics } from './topics/seed';
import { seedTrainerRecords } from './trainers/seed';

/** One line for each family. */
export function seedRecords() {
  const now = Date.now();
  const people = seedPeople();
  const diary = seedDiary(now);
  const booked = seedBookings(people.accounts, now);
  const records = {
    ...people,
    ...seedHosted(now),
    ...seedOnboarding(),
    ...seedHorses(),
    ...seedSummaries(),
    ...diary,
    ...seedRides(diary.horseEvents),
    ...seedChecklists(now),
    ...seedTopics(),
    ...seedTrainerRecords(people.accounts, now),
    ...booked,
    ...seedPayments(people.accounts, booked.bookings, now),
    ...seedArchives(people.accounts, booked.bookings),
    ...seedAnalyses(now),
  };
  return { ...records, ...seedAchievements(people.accounts, records, now) };
}

/** All that is saved. Lists that never change live in `server/reference`. */
export type Records = ReturnType<typeof seedRecords>;

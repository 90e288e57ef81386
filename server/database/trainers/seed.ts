import type { Account } from '../people/records';
import type { TrainerRecords, TrainerReview } from './records';

export const seedTrainerRecords = (accounts: Account[]): TrainerRecords => ({
  reviews: seedReviews(accounts.filter(({ type }) => type === 'Trainer')),
  materials: [],
});

function seedReviews(trainers: Account[]): TrainerReview[] {
  const texts = ['Clear, kind and always prepared.', 'My horse has never felt this soft.', null];
  const authors = ['Moa Ek', 'Karin Berg', 'Nils Falk'];
  return trainers.slice(0, 7).flatMap((trainer, index) =>
    authors.slice(0, 1 + (index % 3)).map((authorName, place) => ({
      id: `seeded-review-${index}-${place}`,
      trainerId: trainer.id,
      authorId: null,
      authorName,
      status: 'Approved' as const,
      firstQuestionAnswer: place === 1 ? 4 : 5,
      secondQuestionAnswer: 5,
      thirdQuestionAnswer: 5,
      fourthQuestionAnswer: 4,
      textFeedback: texts[place] ?? null,
      isAnonymous: false,
    })),
  );
}

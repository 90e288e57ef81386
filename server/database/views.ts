import { competences } from '../reference/people';
import { named } from '../reference/texts';
import type { Database } from './database';
import { paymentAccountOf } from './payments/invoices';
import type { Account, Language } from './people/records';
import type { StoredPhoto } from './pictures';

/** For whom a record is written out: their language, and where they reach the server's pictures. */
export interface Reader {
  account: Account;
  language: Language;
  origin: string;
}

export const addressOf = (path: string | null, { origin }: Pick<Reader, 'origin'>) =>
  path?.startsWith('/') ? `${origin}${path}` : path;

export function photoAltSizes(photo: StoredPhoto | null, reader: Pick<Reader, 'origin'>) {
  const address = photo && addressOf(photo.path, reader);
  return { photo72x72: address, photo256x256: address, photoOriginal: address, blurhash: photo?.blurhash ?? null };
}

export function likesOf(database: Database, account: Account, reader: Reader) {
  const likers = database.records.accounts.filter(({ likedUsers }) => likedUsers.includes(account.id)).length;
  return { amount: account.otherLikes + likers, likedByMe: reader.account.likedUsers.includes(account.id) };
}

function reviewSummary(database: Database, trainerId: string) {
  const ratings = database.records.reviews
    .filter((review) => review.trainerId === trainerId && review.status === 'Approved')
    .map(({ firstQuestionAnswer }) => firstQuestionAnswer);
  if (ratings.length === 0) return null;
  const average = ratings.reduce((sum, rating) => sum + rating, 0) / ratings.length;
  return {
    trainerAverageReviewRating: Math.round(average * 10) / 10,
    trainerNumberOfUsersWhoLeftReviews: ratings.length,
  };
}

/** A trainer as everybody may see them. */
export function trainerRecord(database: Database, account: Account, reader: Reader) {
  const { onboardedCrm: _onboardedCrm, ...trainer } = account.trainer;
  return {
    ...trainer,
    id: account.id,
    type: account.type,
    name: account.name,
    photo: addressOf(account.photo?.path ?? null, reader),
    photoAltSizes: photoAltSizes(account.photo, reader),
    headerPhoto: addressOf(account.headerPhoto, reader),
    country: account.country,
    district: account.district,
    city: account.city,
    phone: account.phone,
    competences: named(
      competences.filter(({ id }) => trainer.competences.includes(id)),
      reader.language,
    ),
    trainerProfileWebUrl: `${reader.origin}/?link=${encodeURIComponent(`tovanik://mypage/profile?trainerId=${account.id}`)}`,
    trainerReviewsData: reviewSummary(database, account.id),
    likes: likesOf(database, account, reader),
  };
}

/** A person's own record. */
export function userProfile(database: Database, account: Account, reader: Reader) {
  const own = {
    id: account.id,
    type: account.type,
    name: account.name,
    email: account.email,
    phone: account.phone,
    photo: addressOf(account.photo?.path ?? null, reader),
    photoAltSizes: photoAltSizes(account.photo, reader),
    headerPhoto: addressOf(account.headerPhoto, reader),
    dateOfBirth: account.dateOfBirth,
    address: account.address,
    zipCode: account.zipCode,
    city: account.city,
    country: account.country,
    district: account.district,
    notifications: account.notifications,
    onboarded: account.onboarded,
    hasPassedOnboardingQuestionary: account.hasPassedOnboardingQuestionary,
    isNotifiedAboutSavedTopic: account.isNotifiedAboutSavedTopic,
  };
  if (account.type === 'Trainer') {
    const { onboardedCrm } = account.trainer;
    const stripeAccountId = paymentAccountOf(database.records, account.id)?.id;
    return { ...trainerRecord(database, account, reader), ...own, onboardedCrm, stripeAccountId };
  }
  const { interests, level, favoriteTrainers } = account.rider;
  return {
    ...own,
    interests,
    level,
    favoriteTrainers: favoriteTrainers.map((id) => {
      const trainer = database.account(id);
      return trainer ? trainerRecord(database, trainer, reader) : null;
    }),
  };
}

import { randomUUID } from 'node:crypto';
import type { Account, Role } from './records';
import { noTrainerProfile } from './seedTrainers';

/** Someone who has just registered: nothing filled in, nothing seen. */
export function newAccount(type: Role, name: string, email: string): Account {
  return {
    id: randomUUID(),
    type,
    name,
    email,
    passwordHash: null,
    mailedPasswordHash: null,
    facebookUserId: null,
    language: 'en',
    phone: '',
    photo: null,
    headerPhoto: null,
    dateOfBirth: null,
    address: '',
    zipCode: '',
    city: '',
    country: null,
    district: null,
    notifications: false,
    onboarded: false,
    hasPassedOnboardingQuestionary: false,
    skipKorvaneAnalyticsSlide: false,
    isNotifiedAboutSavedTopic: false,
    pendingActivities: { upcomings: false, requests: false, feedbacks: false },
    likedUsers: [],
    otherLikes: 0,
    rider: { interests: [], level: null, favoriteTrainers: [] },
    trainer: { ...noTrainerProfile },
  };
}

export function completeAccount(account: Account): Account {
  const empty = newAccount(account.type, account.name, account.email);
  return {
    ...empty,
    ...account,
    rider: { ...empty.rider, ...account.rider },
    trainer: { ...empty.trainer, ...account.trainer },
  };
}

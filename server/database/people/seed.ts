import { friendSignIn, partnerSignIn, riderSignIn, trainerSignIn } from '../accounts';
import { hashPassword, hashToken } from '../passwords';
import { photo } from '../pictures';
import { friendId, riderId, trainerId } from '../seedIds';
import { newAccount } from './newAccount';
import type { Account, PeopleRecords } from './records';
import { noTrainerProfile, seedTrainers } from './seedTrainers';

// Slow on purpose, and the same for every seed.
const riderPasswordHash = hashPassword(riderSignIn.password);
const friendPasswordHash = hashPassword(friendSignIn.password);
const trainerPasswordHash = hashPassword(trainerSignIn.password);

export const seedPeople = (): PeopleRecords => ({
  accounts: [seedRider(), seedFriend(), seedTrainer(), ...seedTrainers(newAccount('Trainer', '', ''))],
  sessions: [],
  partnerTokens: { [hashToken(partnerSignIn.idToken)]: riderId },
  invitations: { [hashToken('invitation-of-erik')]: { email: 'moa@example.com', phone: '+46701234567' } },
  applePeople: {},
});

function seedRider(): Account {
  const account = newAccount('Rider', 'Anna Svensson', riderSignIn.email);
  return {
    ...account,
    id: riderId,
    passwordHash: riderPasswordHash,
    phone: '+46701112233',
    photo: photo('people/anna.svg'),
    headerPhoto: '/pictures/scenes/meadow.svg',
    city: 'Uppsala',
    country: 'Sweden',
    district: 'Uppsala',
    notifications: true,
    onboarded: true,
    hasPassedOnboardingQuestionary: true,
    rider: { interests: [1, 4], level: 'intermediate', favoriteTrainers: [trainerId] },
  };
}

function seedFriend(): Account {
  return {
    ...newAccount('Rider', 'Lisa Holm', friendSignIn.email),
    id: friendId,
    passwordHash: friendPasswordHash,
    phone: '+46707778899',
    city: 'Uppsala',
    country: 'Sweden',
    district: 'Uppsala',
    onboarded: true,
    hasPassedOnboardingQuestionary: true,
  };
}

function seedTrainer(): Account {
  const account = newAccount('Trainer', 'Erik Lundgren', trainerSignIn.email);
  return {
    ...account,
    id: trainerId,
    passwordHash: trainerPasswordHash,
    phone: '+46704445566',
    photo: photo('people/erik.svg'),
    headerPhoto: '/pictures/scenes/arena.svg',
    city: 'Stockholm',
    country: 'Sweden',
    district: 'Stockholm',
    notifications: true,
    onboarded: true,
    hasPassedOnboardingQuestionary: true,
    otherLikes: 52,
    trainer: {
      ...noTrainerProfile,
      languages: [13, 3],
      competences: [1, 2, 6],
      summary: 'I have trained horses and riders for fifteen years. Clear goals, short exercises, and time to laugh.',
      price45Min: 495,
      prices: [{ title: 'Course day', price: 1800 }],
      vatPercentage: 25,
      trainingDurations: [30, 45, 60],
      webSite: 'https://example.com/erik',
      companyName: 'Lundgren Horse Training',
      organizationNumber: '556677-8899',
      liabilityInsurance: true,
      taxCertificate: true,
      onboardedCrm: true,
    },
  };
}

import { expertSignIn, friendSignIn, newTrainerSignIn, partnerSignIn, riderSignIn, trainerSignIn } from '../accounts';
import { hashPassword, hashToken } from '../passwords';
import { photo } from '../pictures';
import { friendId, partnerExpertId, riderId, studentIds, trainerId } from '../seedIds';
import { newAccount } from './newAccount';
import type { Account, PeopleRecords } from './records';
import { noTrainerProfile, seedTrainers } from './seedTrainers';

// Slow on purpose, and the same for every seed.
const riderPasswordHash = hashPassword(riderSignIn.password);
const friendPasswordHash = hashPassword(friendSignIn.password);
const trainerPasswordHash = hashPassword(trainerSignIn.password);

export const seedPeople = (): PeopleRecords => ({
  accounts: [
    seedRider(),
    seedFriend(),
    seedTrainer(),
    ...seedTrainers(newAccount('Trainer', '', '')).map((trainer) =>
      trainer.email === newTrainerSignIn.email ? { ...trainer, passwordHash: trainerPasswordHash } : trainer,
    ),
    seedExpert(),
    ...seedStudents(),
  ],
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
    dateOfBirth: '1992-05-14T10:00:00.000Z',
    photo: photo('people/anna.svg'),
    headerPhoto: '/pictures/scenes/meadow.svg',
    address: 'Hagvägen 4',
    zipCode: '756 46',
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
    dateOfBirth: '1996-08-23T10:00:00.000Z',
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
    address: 'Stallbacken 12',
    zipCode: '115 41',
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

function seedExpert(): Account {
  return {
    ...newAccount('Trainer', 'Horse Insurance Expert', expertSignIn.email),
    id: partnerExpertId,
    passwordHash: trainerPasswordHash,
    phone: '+46812345600',
    photo: photo('scenes/stable.svg'),
    headerPhoto: '/pictures/scenes/meadow.svg',
    city: 'Stockholm',
    country: 'Sweden',
    district: 'Stockholm',
    onboarded: true,
    hasPassedOnboardingQuestionary: true,
    trainer: {
      ...noTrainerProfile,
      languages: [13, 3],
      summary: 'Talk to one of our experts about feeding, stabling and keeping your horse sound.',
      trainingDurations: [30, 60],
      companyName: 'Horse Insurance',
      onboardedCrm: true,
    },
  };
}

function seedStudents(): Account[] {
  const rows = [
    [studentIds.karin, 'Karin Berg', '1981-03-14', 'Ekvägen 4', '187 41', 'Täby'],
    [studentIds.jonas, 'Jonas Hed', '1994-09-02', 'Stallbacken 12', '178 32', 'Ekerö'],
    [studentIds.ebba, 'Ebba Strand', '2006-06-21', 'Sjövägen 27', '131 40', 'Nacka'],
    [studentIds.tove, 'Tove Wikström', '1972-11-08', 'Hagvägen 9', '186 36', 'Vallentuna'],
  ] as const;
  const firstOf = (name: string) => name.split(' ')[0]?.toLowerCase();
  return rows.map(([id, name, born, address, zipCode, city], index) => ({
    ...newAccount('Rider', name, `${firstOf(name)}@example.com`),
    id,
    photo: photo(`people/${firstOf(name)}.svg`),
    phone: `+4670174064${index}`,
    dateOfBirth: `${born}T10:00:00.000Z`,
    address,
    zipCode,
    city,
    country: 'Sweden',
    district: 'Stockholm',
    onboarded: true,
    hasPassedOnboardingQuestionary: true,
  }));
}

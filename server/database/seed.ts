import { partnerSignIn, riderId, riderSignIn, trainerId, trainerSignIn } from './accounts';
import { newAccount } from './newAccount';
import { hashPassword, hashToken, randomToken } from './passwords';
import { photo } from './pictures';
import type { Account, Records, TrainerReview } from './records';
import { noTrainerProfile, seedTrainers } from './seedTrainers';

const hour = 3_600_000;
const day = 24 * hour;

// Slow on purpose, and the same for every seed.
const riderPasswordHash = hashPassword(riderSignIn.password);
const trainerPasswordHash = hashPassword(trainerSignIn.password);

export function seedRecords(): Records {
  const now = Date.now();
  const rider = seedRider();
  const trainer = seedTrainer();
  const trainers = seedTrainers(newAccount('Trainer', '', ''));
  const chatId = `${trainer.id}_${rider.id}`;
  const message = (author: Account, text: string, sentAt: number) => ({
    _id: `${author.type}-${sentAt}`,
    createdAt: { $timestamp: sentAt },
    text,
    user: { _id: author.id, name: author.name },
  });

  return {
    accounts: [rider, trainer, ...trainers],
    sessions: [],
    signingKey: randomToken(),
    partnerTokens: { [hashToken(partnerSignIn.idToken)]: rider.id },
    invitations: { [hashToken('invitation-of-erik')]: { email: 'moa@example.com', phone: '+46701234567' } },
    applePeople: {},
    horses: [
      {
        id: '9d6a3c10-77aa-4e0c-9a51-2f1f4b6c3d01',
        ownerId: rider.id,
        name: 'Saga',
        longName: 'Saga från Norrby',
        breedId: 1,
        birthDate: '2014-05-12T00:00:00.000Z',
        height: '165',
        weight: '560',
        disciplineId: 1,
        colourId: 1,
        gender: 2,
        isFavourite: true,
        temperature: '37.8',
        heartRate: '34',
        additionalInformation: 'Shy of umbrellas.',
        photo: photo('horses/saga.svg'),
      },
    ],
    horseEvents: [1, 3, 6].map((daysAgo) => ({
      id: `seeded-event-${daysAgo}`,
      horseId: '9d6a3c10-77aa-4e0c-9a51-2f1f4b6c3d01',
      eventType: 'logged',
      start: new Date(now - daysAgo * day).toISOString(),
      timeUnspecified: false,
      duration: 45,
      trainingType: daysAgo === 3 ? 4 : 1,
      comment: daysAgo === 3 ? 'A long walk in the woods' : 'Transitions and circles',
      privateNotes: '',
      surfaces: [1],
      packingList: null,
      recurrence: null,
      reminderSettings: null,
      completedQuestionnaire: { WithOverallRatingAnswer: [{ questionId: 1000, answeredValue: 3 }] },
    })),
    horseBelongings: {},
    featuresOfInterest: {},
    analyses: [
      {
        id: partnerSignIn.analysisId,
        ownerId: rider.id,
        name: 'Trot',
        date: new Date(now - 2 * day).toISOString().slice(0, 10),
        trackingMode: 'rider',
        pace: 'trot',
        videoSource: 'upload',
        horse: null,
        sharedWithUser: null,
        video: null,
        socialVideo: null,
        metrics: {},
        performance: null,
        averagePerformance: {},
        deviations: [],
      },
    ],
    achievements: { [rider.id]: { '1_logged_event': new Date(now - 6 * day).toISOString() } },
    reviews: seedReviews([trainer, ...trainers]),
    materials: [],
    documents: {
      chats: { [chatId]: { chatId, riderId: rider.id, trainerId: trainer.id } },
      [`chats/${chatId}/messages`]: {
        first: message(rider, 'Hi Erik! Saga falls out on the right rein. Can we look at that?', now - 26 * hour),
        second: message(
          trainer,
          'Of course. Film a circle from the middle, and we go through it together.',
          now - 25 * hour,
        ),
      },
    },
    devices: [],
    mails: [],
  };
}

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

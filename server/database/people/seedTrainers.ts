import { photo } from '../pictures';
import type { Account, TrainerProfile } from './records';

interface TrainerRow extends Partial<TrainerProfile> {
  id: string;
  name: string;
  city: string;
  district?: string;
  country?: string;
  otherLikes: number;
}

const svenska = 13;
const english = 3;
const norsk = 9;
const dansk = 1;
const deutsch = 2;

/** The trainers whom riders find in the search. */
const rows: TrainerRow[] = [
  {
    id: '0c1a7e52-1111-4a6b-8f10-5d2f6a7b1001',
    name: 'Maja Lindqvist',
    city: 'Uppsala',
    district: 'Uppsala',
    competences: [1, 6, 8],
    languages: [svenska, english],
    price45Min: 450,
    prices: [
      { title: 'Private lesson, 60 min', price: 650 },
      { title: 'Lesson for two', price: 420 },
      { title: 'Group lesson', price: 300 },
      { title: 'Feedback on a video', price: 250 },
      { title: 'Ten lessons', price: 5500 },
      { title: 'Schooling of your horse', price: 550 },
      { title: 'Clinic day', price: 4800 },
    ],
    webSite: 'https://example.com/maja',
    summary: 'I help riders find a quiet seat and horses find their back. Twenty years of dressage, ten of teaching.',
    otherLikes: 41,
  },
  {
    id: '0c1a7e52-2222-4a6b-8f10-5d2f6a7b1002',
    name: 'Oskar Bergström',
    city: 'Göteborg',
    district: 'Västra Götaland',
    competences: [2, 3],
    languages: [svenska, english, deutsch],
    price45Min: 520,
    summary: 'Show jumping from the first pole to 130 cm. We begin with the canter: the jump comes by itself.',
    otherLikes: 28,
  },
  {
    id: '0c1a7e52-3333-4a6b-8f10-5d2f6a7b1003',
    name: 'Ingrid Solheim',
    city: 'Trondheim',
    country: 'Norway',
    competences: [4, 7],
    languages: [norsk, english],
    price45Min: 600,
    currency: 'NOK',
    summary: 'Tölt, trust and tough weather. I train riders and Icelandic horses all year round.',
    otherLikes: 35,
  },
  {
    id: '0c1a7e52-4444-4a6b-8f10-5d2f6a7b1004',
    name: 'Lars Holm',
    city: 'Aarhus',
    country: 'Denmark',
    competences: [1],
    languages: [dansk, english, deutsch],
    price45Min: 480,
    currency: 'DKK',
    summary: 'Classical dressage for every horse, with short exercises you can repeat on your own.',
    otherLikes: 17,
  },
  {
    id: '0c1a7e52-5555-4a6b-8f10-5d2f6a7b1005',
    name: 'Elin Nyberg',
    city: 'Umeå',
    district: 'Västerbotten',
    competences: [7, 6, 10],
    languages: [svenska, english],
    price45Min: 0,
    summary: 'Groundwork and young horses. A horse that understands is a horse that stays calm.',
    otherLikes: 22,
  },
  {
    id: '0c1a7e52-6666-4a6b-8f10-5d2f6a7b1006',
    name: 'Johan Ek',
    city: 'Jönköping',
    district: 'Jönköping',
    competences: [5, 7],
    languages: [svenska, english],
    price45Min: 400,
    summary: 'Western riding with light hands. Beginners and horses that are new to it are welcome.',
    otherLikes: 9,
  },
  {
    id: '0c1a7e52-7777-4a6b-8f10-5d2f6a7b1007',
    name: 'Sofia Marklund',
    city: 'Stockholm',
    district: 'Stockholm',
    competences: [9, 10],
    languages: [svenska, english],
    price45Min: 550,
    prices: [
      { title: 'Seat analysis', price: 900 },
      { title: 'Exercise plan', price: 400 },
      { title: 'Follow-up', price: 350 },
      { title: 'Group class', price: 180 },
    ],
    summary: 'Physiotherapist and rider. Twenty minutes a week off the horse change how you sit on it.',
    currentStudentsOnly: true,
    otherLikes: 63,
  },
  {
    id: '0c1a7e52-8888-4a6b-8f10-5d2f6a7b1008',
    name: 'Hanna Virtanen',
    city: 'Turku',
    country: 'Finland',
    competences: [3, 2, 12],
    languages: [12, svenska, english],
    price45Min: 45,
    currency: 'EUR',
    summary: 'Eventing without fear: small steps, clear lines and a plan for every training.',
    otherLikes: 19,
  },
  {
    id: '0c1a7e52-9999-4a6b-8f10-5d2f6a7b1009',
    name: 'Petra Sandell',
    city: 'Visby',
    district: 'Gotland',
    competences: [8, 1],
    languages: [svenska, english],
    price45Min: 350,
    summary: 'For those who start, or start again. Ponies are my speciality.',
    otherLikes: 12,
  },
  {
    id: '0c1a7e52-aaaa-4a6b-8f10-5d2f6a7b1010',
    name: 'Viktor Ahlgren',
    city: 'Lund',
    district: 'Skåne',
    competences: [2],
    languages: [svenska, english],
    price45Min: 500,
    summary: 'Course riding by video: send me a round, and we look at the distances together.',
    otherLikes: 14,
  },
  {
    id: '0c1a7e52-bbbb-4a6b-8f10-5d2f6a7b1011',
    name: 'Freja Dahl',
    city: 'Östersund',
    district: 'Jämtland',
    competences: [12, 11],
    languages: [svenska, norsk, english],
    price45Min: 420,
    summary: 'Endurance and driving in the mountains. Fit horses live long.',
    otherLikes: 8,
  },
];

export const noTrainerProfile: TrainerProfile = {
  languages: [],
  competences: [],
  summary: '',
  price45Min: 0,
  prices: [],
  currency: 'SEK',
  vatPercentage: 0,
  trainingDurations: [45],
  webSite: '',
  companyName: '',
  organizationNumber: '',
  liabilityInsurance: false,
  taxCertificate: false,
  currentStudentsOnly: false,
  onboardedCrm: false,
};

export function seedTrainers(emptyAccount: Account): Account[] {
  return rows.map(({ id, name, city, district, country = 'Sweden', otherLikes, ...trainer }, index) => {
    const firstName = (name.split(' ')[0] ?? name).toLowerCase();
    return {
      ...emptyAccount,
      id,
      type: 'Trainer',
      name,
      email: `${firstName}@example.com`,
      photo: photo(`people/${firstName}.svg`),
      headerPhoto: '/pictures/scenes/arena.svg',
      phone: `+4670174${String(610 + index).padStart(4, '0')}`,
      city,
      district: district ?? null,
      country,
      otherLikes,
      onboarded: true,
      trainer: {
        ...noTrainerProfile,
        companyName: `${name.split(' ')[1]} Equestrian`,
        organizationNumber: `559000-${1001 + index}`,
        vatPercentage: 25,
        trainingDurations: [30, 45, 60],
        liabilityInsurance: true,
        taxCertificate: true,
        ...trainer,
      },
    };
  });
}

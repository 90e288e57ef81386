/*
 * Holds the Swedish wording for finding trainers, riders and customers, and checks its keys
 * against the English dictionary through `TextsLike`. The two descriptions address different
 * readers: one tells a rider how to find a trainer, the other tells a trainer how riders find
 * them.
 */
import type { Trainers as English } from '../en/Trainers';
import type { TextsLike } from '../types';

/**
 * SEARCH_TIPS quotes the label in SEARCH, "Sök", so rewording one means rewording the other. It
 * also promises that a search with nothing filled in lists all trainers, which ties the text to
 * how the search behaves.
 */
export const Trainers: TextsLike<typeof English> = {
  SEARCH_TRAINER: 'Sök tränare',
  SEARCH_TRAINER_EXPERT: 'Sök tränare/expert',
  SEARCH_BY_NAME: 'Sök på namn',
  COMPETENCE: 'KOMPETENS',
  SEARCH: 'Sök',
  SEARCH_RESULTS: 'Sökresultat',
  ENTER_COMPETENCE: 'Ange kompetens',
  ENTER_DISTRICT: 'Ange plats',
  NOT_FOUND: 'Ingen sökträff',
  SEARCH_TIPS:
    'Tryck på Sök utan att fylla i något för att se alla tränare, eller prova en bredare kompetens eller plats.',
  ALL_TRAINERS: 'Alla tränare/experter',
  SEARCH_TRAINER_DESCRIPTION_RIDER:
    'Hitta tränare och experter inom din gren, läs deras profiler och boka nästa träning.',
  SEARCH_TRAINER_DESCRIPTION_TRAINER:
    'Här hittar och bokar ryttarna dig. Håll din profil uppdaterad för att få fler bokningar.',
  SEARCH_RIDER: 'Sök ryttare',
  SEARCH_CUSTOMER: 'Sök kund',
  INVOICE_OVERVIEW: 'Fakturaöversikt',
};

/*
 * Swedish texts for the onboarding questions about the user's interests and level, including the
 * hint to pick three or more topics.
 */
import type { OnboardingQuestionary as English } from '../en/OnboardingQuestionary';
import type { TextsLike } from '../types';

/**
 * The lower-case keys under LEVELS are identifiers and stay in English; only the words beside them
 * are translated.
 */
export const OnboardingQuestionary: TextsLike<typeof English> = {
  WHAT_ARE_YOU_INTERESTED_LABEL: 'Vad är du intresserad av?',
  ADD_EDIT_TOPICS_LABEL: 'Du kan lägga till och ändra dina ämnen när du vill',
  CHOOSE_THREE_OR_MORE_LABEL: 'Välj tre eller fler',
  WHAT_YOUR_LEVEL_LABEL: 'Vilken nivå är du på?',
  CHOOSE_LEVEL_VALIDATION_MESSAGE: 'Välj din nivå',
  LEVELS: {
    beginner: 'Nybörjare',
    intermediate: 'Medel',
    advanced: 'Avancerad',
    professional: 'Professionell',
  },
};

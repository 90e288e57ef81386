export const OnboardingQuestionary = {
  WHAT_ARE_YOU_INTERESTED_LABEL: 'What are you interested in?',
  ADD_EDIT_TOPICS_LABEL: 'You can add and edit your topics whenever you like',
  CHOOSE_THREE_OR_MORE_LABEL: 'Choose three or more',
  WHAT_YOUR_LEVEL_LABEL: "What's your level?",
  CHOOSE_LEVEL_VALIDATION_MESSAGE: 'Please choose your level',
  LEVELS: {
    beginner: 'Beginner',
    intermediate: 'Intermediate',
    advanced: 'Advanced',
    professional: 'Professional',
  },
};

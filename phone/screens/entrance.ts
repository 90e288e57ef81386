import { nothing, type Openings } from './opening';

const interests = {
  logPlanActivities: true,
  gpsTracking: true,
  korvaneAnalytics: true,
  digitalTraining: true,
  gatherKnowledge: true,
  moreHorseInfo: true,
};

/** Sign-in, registration and onboarding, with the lists and pages that they open. */
export const entrance: Openings = {
  Landing: { shows: /Already have an account/ },
  RegistrationRider: { shows: 'Password' },
  RegistrationTrainer: { shows: 'Password' },
  RegistrationTrainerStep2: { shows: 'Add your location' },
  RegistrationTrainerStep3: { shows: 'Company information' },
  RegistrationTrainerStep4: { shows: 'Add price' },
  TermsRider: { shows: /terms/ },
  TermsTrainer: { shows: /terms/ },
  Privacy: { shows: /privacy/ },
  FAQ: { shows: /faq/ },
  MarketingMaterial: { shows: /marketing/ },
  SearchScreen: { params: { searchList: [{ name: 'Sweden' }] }, shows: 'Sweden' },
  Languages: { params: { languages: [], onLanguagesChange: nothing }, shows: 'Svenska' },
  TrainingDurationsList: { params: { trainingDurations: [], onTrainingDurationsChange: nothing }, shows: /45 min/ },
  OnboardingAnalyticsInitialSlide: { shows: 'Analyse my seat now!' },
  OnboardingAnalyticsFinalSlide: { shows: 'Try now!' },
  OnboardingQuestionary: { shows: 'Hi Anna,' },
  OnboardingFeaturesOfInterest: { shows: 'Track your rides with GPS' },
  OnboardingRelatedFeatures: { params: { interests }, shows: /features you might be interested in/ },
  ChangeRiderInterests: { shows: 'Dressage' },
  HorseDisciplineSelect: { params: { onItemSelect: nothing }, shows: 'Dressage' },
};

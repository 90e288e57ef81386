export {
  getInterests,
  getInterestsLoading,
  getOnboardingQuestionary,
  getRiderInterests,
  loadingInterests,
} from './interests';

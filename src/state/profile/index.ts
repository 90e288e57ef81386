export { hidePhoneNumberSuggestion } from './phoneNumberSuggestion';
export {
  checkPassword,
  closeTopicSaveNotification,
  deleteUser,
  LOADING_PROFILE_SUCCESS,
  loadingProfile,
  loadProfile,
  loadTrainerMaterials,
  loadTrainerReviews,
  markOnboardingCompleted,
  type ProfileState,
  refreshProfile,
  updateUserData,
  updatingProfile,
} from './profile';
export {
  type PickedPicture,
  registerUser,
  type SignUpRecord,
  saveHeaderPhoto,
  saveRegistrationData,
  setPhoto,
} from './registration';
export * from './selectors';

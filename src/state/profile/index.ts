export { hidePhoneNumberSuggestion } from './phoneNumberSuggestion';
export {
  checkPassword,
  closeTopicSaveNotification,
  deleteUser,
  loadingProfile,
  loadProfile,
  loadTrainerMaterials,
  markOnboardingCompleted,
  markOnboardingPassed,
  refreshProfile,
  updateUserData,
  updateUserDataSilently,
  updatingProfile,
} from './profile';
export {
  leaveRegistration,
  registerUser,
  type SignUpRecord,
  saveHeaderPhoto,
  saveRegistrationData,
  setPhoto,
} from './registration';
export { getRiderProfileLocation } from './riderLocation';
export * from './selectors';

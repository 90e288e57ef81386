export const AppUpdate = {
  UPDATE_HEADER: 'New version available',
  UPDATE_MESSAGE: 'Please go to App Store/Google Play to update to the latest version of Tovanik.',
  UPDATE_BUTTON: 'Update',
};

import { isAvailableAsync, requestReview } from 'expo-store-review';

/** The phone's own store knows the app by its bundle. Whether the dialog showed, it never tells. */
export const storeRating = {
  request: async (): Promise<void> => {
    // Without a dialog the package would open the store's page.
    if (await isAvailableAsync()) await requestReview();
  },
};

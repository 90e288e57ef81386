type Check = { validate(styles: object): void };

/** Faulty styles are reported while the app is developed; in use nobody asks, and the check stays away. */
export const { validate }: Check = __DEV__
  ? require('react-native-web/dist/exports/StyleSheet/validate')
  : { validate: () => undefined };

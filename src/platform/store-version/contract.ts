export type StoreVersion = {
  /** Whether the app's store holds a newer version, and the app's page there. A failure counts as "no" unless asked for. */
  check(options: {
    currentVersion: string;
    reportFailures?: boolean;
  }): Promise<{ isNeeded: boolean; storeUrl: string }>;
};

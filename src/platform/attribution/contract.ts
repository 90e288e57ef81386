type AttributionOptions = {
  devKey: string;
  debug: boolean;
  appId: string;
  /** How long the first report waits for the person's answer about tracking. */
  waitForTrackingAnswerSeconds: number;
  deepLinks: boolean;
  conversionData: boolean;
};

/** Deferred: the link that led to the app's installation. */
export type AttributionLink = { isDeferred: boolean; data: { deep_link_value?: string } };

export type Attribution = {
  start(options: AttributionOptions): void;
  /** Listen before the start. Gives the operation that ends the listening. */
  onDeepLink(listener: (link: AttributionLink) => void): () => void;
  logEvent(name: string, values?: Record<string, unknown>): void;
};

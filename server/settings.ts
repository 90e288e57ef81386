interface HeaderBanner {
  text: string;
  icon: string;
  screen: string;
}

/** What tests may switch while the server runs. */
export interface Settings {
  accessTokenLifetimeSeconds: number;
  /** Least level that the app sends to the log, by tag; "*" for all other tags. */
  logLevels: Record<string, number>;
  headerBanner: HeaderBanner | null;
  /** How long the analysing of an uploaded video takes. */
  analysisSeconds: number;
}

export const defaultSettings: Settings = {
  accessTokenLifetimeSeconds: 3600,
  logLevels: { '*': 3 },
  headerBanner: null,
  analysisSeconds: 6,
};

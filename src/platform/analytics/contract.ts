export type Analytics = {
  screenView(screen: { screen_class: string; screen_name: string }): void;
  logEvent(name: string, properties?: Record<string, unknown>): void;
  /** `method` as in "Password" or "Google". */
  logLogin(method: string): void;
  logSignUp(method: string): void;
};

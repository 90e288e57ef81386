/** Of all status-bar elements that are drawn, the one shown last decides; when it goes, the one before it returns. */
export type StatusBarSettings = {
  barStyle?: 'light-content' | 'dark-content';
  hidden?: boolean;
  /** Android only. */
  backgroundColor?: string;
  /** Android only: the app draws under the bar. */
  translucent?: boolean;
};

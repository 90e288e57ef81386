import { note } from '../browser/journal';

/** What fails in a page is in the browser's console and in the app's own log. */
export const crashReporter = {
  setUserId: (id: string) => note('crashReporterUser', id),
};

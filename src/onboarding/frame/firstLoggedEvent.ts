/** Earned by logging a first training. */
export const ONE_LOGGED_EVENT_ACHIEVEMENT_ID = '1_logged_event';
export const OVERALL_RATING_QUESTION_ID = 1000;
/** In minutes. */
export const STANDARD_DURATION_FOR_LOGGED_EVENT = 60;

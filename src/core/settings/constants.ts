export const UserRole = { RIDER: 'Rider', TRAINER: 'Trainer' } as const;
export type UserRole = (typeof UserRole)[keyof typeof UserRole];

export const WEEK = 'week';
const TWO_WEEKS = 'two_weeks';
const MONTH = 'month';
export const YEAR = 'year';
export type StatisticsPeriod = typeof WEEK | typeof TWO_WEEKS | typeof MONTH | typeof YEAR;

export const PRODUCT_NAME = 'product';

export const RESET_ERRORS = 'RESET_ERRORS';
export const LOADING_PROFILE_SUCCESS = 'LOADING_PROFILE_SUCCESS';

export const moment24hFormat = 'HH:mm';
export const moment12hFormat = 'h:mm A';
export const strf24hFormat = '%H:%M';
export const strf12hFormat = '%I:%M %p';

const currencySymbols: Record<string, string> = { GBP: '£', USD: '$', EUR: '€', SEK: 'kr', NOK: 'kr', DKK: 'Kr.' };

export const currencySymbol = (code?: string | null): string => currencySymbols[code ?? ''] ?? 'SEK';

export const phoneRegExp = /^\+*\d{0,4}-?\(?\d{1,4}\)?[-\s\d]*$/;

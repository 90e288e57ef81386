import { readLocale } from './locale';
import { t, translationOrFallback } from './translate';

const speak = (locale: 'en' | 'sv') => {
  jest.replaceProperty(jest.requireActual<typeof import('./locale')>('./locale').i18n, 'locale', locale);
};

describe('the chosen language', () => {
  it.each([
    ['sv-SE', 'sv', 'SE'],
    ['en-US', 'en', 'US'],
    ['nb-NO', 'en', 'NO'],
    ['sv', 'sv', 'GB'],
    [undefined, 'en', 'GB'],
  ])('of %s is %s with the region %s', (identifier, locale, region) => {
    expect(readLocale(identifier)).toEqual({ locale, region });
  });
});

describe('a translation', () => {
  afterEach(() => jest.restoreAllMocks());

  it.each([
    ['en', 'Activity date', '1 day before', '3 days before'],
    ['sv', 'Aktivitetsdag', '1 dag före', '3 dagar före'],
  ] as const)('chooses the plural form in %s', (locale, ...texts) => {
    speak(locale);
    expect([0, 1, 3].map((count) => t('TrainingDiary.PLANNED_EVENT_REMINDER.DAYS_BEFORE', { count }))).toEqual(texts);
  });

  it('takes "other" for none where a group has no form of its own for it', () => {
    expect(t('Feed.YOU_OBTAINED_X_ACHIEVEMENTS_FROM_Y', { count: 0, total: 12 })).toBe('You have 0 rewards out of 12');
  });

  it('puts values in as they are, signs that mean something to a replacement included', () => {
    expect(t('General.PAGE_X_OUT_OF_Y', { page: "$& $1 $'", count: 5 })).toBe("$& $1 $' of 5");
  });

  it('falls back to English, then to the default', () => {
    speak('sv');
    expect(t('Marnfeld.SET_HORSE.NO_RIDER_HORSES')).toBe("The rider hasn't added any horse to their account");
    expect(t('vanished', { scope: 'Activity.ACTIVITY_STATUS', defaultValue: 'N/A' })).toBe('N/A');
    expect(t('constructor', { scope: 'Activity.ACTIVITY_STATUS', defaultValue: 'N/A' })).toBe('N/A');
    expect(translationOrFallback('Invoice.NO_SUCH_CODE', 'General.SERVER_ERROR')).toBe('Serverfel');
  });
});

import { device } from '@/platform/device';

type Locale = 'en' | 'sv';

const getDeviceLanguage = (): string | undefined => {
  const identifier = device.localeIdentifier() || (device.os === 'ios' ? device.preferredLanguages()[0] : undefined);
  return identifier?.replace('_', '-');
};

export const readLocale = (identifier: string | undefined): { locale: Locale; region: string } => {
  const [language, region] = (identifier ?? 'en').split('-');
  return { locale: language === 'sv' ? 'sv' : 'en', region: region || 'GB' };
};

const chosen = readLocale(getDeviceLanguage());

/** Chosen once, when the code loads; a changed phone setting holds from the next start. */
export const i18n: { readonly locale: Locale } = { locale: chosen.locale };
export const timeZoneLocale = chosen.region;
export const timeZoneName = device.timeZoneName();

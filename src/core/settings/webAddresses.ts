import { pageOrigin } from '@/platform/page-origin';

const site = process.env.EXPO_PUBLIC_SITE_URL || 'https://tovanik.com';
const swedishSite = process.env.EXPO_PUBLIC_SWEDISH_SITE_URL || 'https://tovanik.se';
const support = process.env.EXPO_PUBLIC_SUPPORT_URL || 'https://support.tovanik.com';

/** A browser shows other sites' pages only in a window of their own: the app's server keeps copies of these. */
const embeddedPage = (address: string) =>
  pageOrigin && !process.env.EXPO_PUBLIC_SITE_URL
    ? `${pageOrigin}/hosted/site/${address.replace('https://', '')}`
    : address;

const offerOf = (partner: string) => `${swedishSite}/klubben/${partner}/`;

export const webAddresses = {
  site,
  swedishSite,
  webApp: process.env.EXPO_PUBLIC_WEB_APP_URL || 'https://app.tovanik.com',
  /** Pictures and videos that are too large for the app's package. */
  assets: process.env.EXPO_PUBLIC_ASSETS_URL || pageOrigin || 'https://assets.tovanik.com',

  faq: { en: embeddedPage(`${support}/en/faq`), sv: embeddedPage(`${support}/sv/faq`) },
  terms: { en: embeddedPage(`${site}/terms`), sv: embeddedPage(`${swedishSite}/villkor`) },
  privacy: { en: embeddedPage(`${site}/privacy`), sv: embeddedPage(`${swedishSite}/integritet`) },
  marketingMaterial: {
    en: embeddedPage(`${site}/marketing-material`),
    sv: embeddedPage(`${swedishSite}/marknadsmaterial`),
  },
  insurancePartnerPrivacy: process.env.EXPO_PUBLIC_INSURANCE_PRIVACY_URL || `${swedishSite}/partner/integritet`,

  /** The offers of the Tovanik Club's partners. */
  clubPartners: {
    hovtrygg: offerOf('hovtrygg'),
    sadelkammarn: offerOf('sadelkammarn'),
    foderlotsen: offerOf('foderlotsen'),
    tackesmeden: offerOf('tackesmeden'),
    ridglad: offerOf('ridglad'),
    havreboden: offerOf('havreboden'),
    stallkompisen: offerOf('stallkompisen'),
    benskyddet: offerOf('benskyddet'),
    manegen: offerOf('manegen'),
  },

  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@tovanik.com',
  facebookPage: process.env.EXPO_PUBLIC_FACEBOOK_PAGE || 'https://www.facebook.com/tovanik',
} as const;

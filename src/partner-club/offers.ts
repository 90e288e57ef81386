import { unbroken } from '@/core/format/unbroken';
import { t } from '@/core/i18n';
import { webAddresses } from '@/core/settings';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { links } from '@/platform/links';
import type { Partner } from './partnerLogoUrls';

export type OfferLink = { text: string; event: string; open(): Promise<void> };

/** The hand-drawn circle around the figure that a title begins with. */
export type Outline = { x: number; y: number; width: number; height: number; degrees?: number };

export type ClubPartnerOffer = {
  key: Partner | 'courses';
  title: string;
  outline?: Outline;
  description: string;
  linkLine: (string | { bold: string } | OfferLink)[];
};

const { tovanikClub, digitalCourses } = NavigationShortcuts.web;
const { clubPartners, webApp } = webAddresses;

const FODERLOTSEN_PHONE = unbroken('08 465 004 12');

const readable = (address: string) => address.replace(/^https?:\/\/|\/$/g, '');

const linkTo = (partner: Partner, text = readable(clubPartners[partner])): OfferLink => ({
  text,
  event: `tovanik_club_${partner}_offer_link_press`,
  open: tovanikClub[partner],
});

/** The club is for Swedish riders: only the first offer is translated. */
export const listOffers = (): ClubPartnerOffer[] => [
  {
    key: 'hovtrygg',
    title: t('TovanikClub.HOVTRYGG.TITLE'),
    outline: { x: -5, y: -2, width: 38, height: 25, degrees: 5 },
    description: t('TovanikClub.HOVTRYGG.DESCRIPTION'),
    linkLine: [linkTo('hovtrygg', t('TovanikClub.HOVTRYGG.DESCRIPTION_POSTSCRIPT'))],
  },
  {
    key: 'sadelkammarn',
    title: '20%  på läderdetaljer hos Sadelkammarn',
    description: 'Träns, tyglar och stigläder som sys för hand och håller i många säsonger.',
    linkLine: ['Ange koden TOVANIK2468 i kassan på ', linkTo('sadelkammarn')],
  },
  {
    key: 'foderlotsen',
    title: '10%  på en foderstat från Foderlotsen',
    outline: { x: -6, y: 0, width: 39, height: 22 },
    description: 'Skicka in ett prov på ditt grovfoder och få en foderstat som är uträknad för just din häst.',
    linkLine: [
      'Uppge koden ',
      { bold: '”TOVANIK2468”' },
      ' när du bokar på ',
      linkTo('foderlotsen'),
      ' eller ringer ',
      {
        text: FODERLOTSEN_PHONE,
        event: 'tovanik_club_foderlotsen_phone_press',
        open: () => links.open(`tel:${FODERLOTSEN_PHONE.replace(/\D/g, '')}`),
      },
      '.',
    ],
  },
  {
    key: 'tackesmeden',
    title: '15%  på alla täcken från Täckesmeden',
    description: 'Regntäcken, vintertäcken och stalltäcken som tål både nordiskt väder och busiga hagkompisar.',
    linkLine: ['Ange koden ”VARM15” på ', linkTo('tackesmeden'), '. Gäller inte redan nedsatta varor.'],
  },
  {
    key: 'ridglad',
    title: '10%  på ridkläder hos Ridglad',
    description: 'Ridbyxor, jackor och handskar för långa dagar i stallet, i storlekar för både barn och vuxna.',
    linkLine: ['Ange koden ”RIDGLAD10” i ', linkTo('ridglad', 'Ridglads webbutik')],
  },
  {
    key: 'havreboden',
    title: '15%  på foder\nfrån Havreboden',
    description: 'Müsli, mineraler och hästgodis av svenska råvaror, levererat ända till stalldörren.',
    linkLine: ['Ange koden ”HAVREKLUBB1” på ', linkTo('havreboden'), '. Gäller ett köp per kund.'],
  },
  {
    key: 'stallkompisen',
    title: '20%  på stallprylar hos Stallkompisen',
    description: 'Borstar, hönät, grepar och allt annat som gör morgonpasset lite lättare.',
    linkLine: ['Ange koden STALLKOMPIS20 på ', linkTo('stallkompisen'), '. Gäller köp över 400 kr.'],
  },
  {
    key: 'courses',
    title: '20%  på alla Tovaniks digitala kurser',
    description: 'Lär dig av erfarna tränare i din egen takt, hemma i soffan eller på väg till stallet.',
    linkLine: [
      'Ange koden ”TOVANIKKURS20” på ',
      {
        text: readable(`${webApp}/digitalakurser`),
        event: 'tovanik_club_courses_offer_link_press',
        open: digitalCourses,
      },
      '. Kan inte kombineras med andra rabatter.',
    ],
  },
  {
    key: 'benskyddet',
    title: '1000kr  rabatt på kyldamasker från Benskyddet',
    outline: { x: -6, y: 0, width: 56, height: 22 },
    description: 'Kyler senor och leder efter hårda pass, utan slang och utan is.',
    linkLine: ['Ange koden ”BENSKYDDET1000” på ', linkTo('benskyddet'), '. Gäller vid köp av ett set om fyra.'],
  },
  {
    key: 'manegen',
    title: '20%  på bommar och hinder från Manegen',
    description: 'Lätta bommar, cavaletti och hinderstöd som tål att stå ute året om.',
    linkLine: ['Ange koden ”MANEGENKLUBB2” på ', linkTo('manegen'), '. Frakt tillkommer.'],
  },
];

import { type PictureSource, pictureFile } from '@/platform/picture-file';

export type TrainerLanguage = { id: number; language: string; image: PictureSource; countryCode: string };

const chinese = pictureFile(require('../assets/flags/chinese.png'));

const flags = {
  dansk: pictureFile(require('../assets/flags/dansk.png')),
  deutch: pictureFile(require('../assets/flags/deutch.png')),
  english: pictureFile(require('../assets/flags/english.png')),
  spanish: pictureFile(require('../assets/flags/spanish.png')),
  french: pictureFile(require('../assets/flags/french.png')),
  icelandic: pictureFile(require('../assets/flags/icelandic.png')),
  italian: pictureFile(require('../assets/flags/italian.png')),
  netherlands: pictureFile(require('../assets/flags/netherlands.png')),
  norway: pictureFile(require('../assets/flags/norway.png')),
  polish: pictureFile(require('../assets/flags/polish.png')),
  portugese: pictureFile(require('../assets/flags/portugese.png')),
  finland: pictureFile(require('../assets/flags/finland.png')),
  sweden: pictureFile(require('../assets/flags/sweden.png')),
  russian: pictureFile(require('../assets/flags/russian.png')),
  arabic: pictureFile(require('../assets/flags/arabic.png')),
  chinese,
  mandarin: chinese,
  japanese: pictureFile(require('../assets/flags/japanese.png')),
};

/** The languages a trainer can speak, each at the place of its id. */
export const trainerLanguages: readonly TrainerLanguage[] = [
  { id: 1, language: 'Dansk', image: flags.dansk, countryCode: 'DA' },
  { id: 2, language: 'Deutch', image: flags.deutch, countryCode: 'DE' },
  { id: 3, language: 'English', image: flags.english, countryCode: 'EN' },
  { id: 4, language: 'Español', image: flags.spanish, countryCode: 'ES' },
  { id: 5, language: 'Français', image: flags.french, countryCode: 'FR' },
  { id: 6, language: 'Íslenska', image: flags.icelandic, countryCode: 'IS' },
  { id: 7, language: 'Italiano', image: flags.italian, countryCode: 'IT' },
  { id: 8, language: 'Nederlands', image: flags.netherlands, countryCode: 'NL' },
  { id: 9, language: 'Norsk', image: flags.norway, countryCode: 'NO' },
  { id: 10, language: 'Polski', image: flags.polish, countryCode: 'PL' },
  { id: 11, language: 'Português', image: flags.portugese, countryCode: 'PT' },
  { id: 12, language: 'Suomalainen', image: flags.finland, countryCode: 'FI' },
  { id: 13, language: 'Svenska', image: flags.sweden, countryCode: 'SV' },
  { id: 14, language: 'Русский', image: flags.russian, countryCode: 'RU' },
  { id: 15, language: 'العربية (Arabic)', image: flags.arabic, countryCode: 'AR' },
  { id: 16, language: '中国 (Chinese)', image: flags.chinese, countryCode: 'ZH' },
  { id: 17, language: '普通話 (Mandarin Chinese)', image: flags.mandarin, countryCode: 'ZH' },
  { id: 18, language: '日本人 (Japanese)', image: flags.japanese, countryCode: 'JA' },
];

/** In the order of the ids; one that stands for no language is left out. */
export const languagesOf = (ids?: readonly number[] | null): TrainerLanguage[] =>
  (ids ?? []).flatMap((id) => trainerLanguages[id - 1] ?? []);

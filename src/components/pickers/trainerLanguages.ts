import { type PictureSource, pictureFile } from '@/platform/picture-file';

export type TrainerLanguage = { id: number; language: string; image: PictureSource; countryCode: string };

const chinese = pictureFile(require('../assets/flags/chinese.png'));

/** The languages a trainer can speak, each at the place of its id. */
export const trainerLanguages: readonly TrainerLanguage[] = [
  { id: 1, language: 'Dansk', image: pictureFile(require('../assets/flags/dansk.png')), countryCode: 'DA' },
  { id: 2, language: 'Deutch', image: pictureFile(require('../assets/flags/deutch.png')), countryCode: 'DE' },
  { id: 3, language: 'English', image: pictureFile(require('../assets/flags/english.png')), countryCode: 'EN' },
  { id: 4, language: 'Español', image: pictureFile(require('../assets/flags/spanish.png')), countryCode: 'ES' },
  { id: 5, language: 'Français', image: pictureFile(require('../assets/flags/french.png')), countryCode: 'FR' },
  { id: 6, language: 'Íslenska', image: pictureFile(require('../assets/flags/icelandic.png')), countryCode: 'IS' },
  { id: 7, language: 'Italiano', image: pictureFile(require('../assets/flags/italian.png')), countryCode: 'IT' },
  { id: 8, language: 'Nederlands', image: pictureFile(require('../assets/flags/netherlands.png')), countryCode: 'NL' },
  { id: 9, language: 'Norsk', image: pictureFile(require('../assets/flags/norway.png')), countryCode: 'NO' },
  { id: 10, language: 'Polski', image: pictureFile(require('../assets/flags/polish.png')), countryCode: 'PL' },
  { id: 11, language: 'Português', image: pictureFile(require('../assets/flags/portugese.png')), countryCode: 'PT' },
  { id: 12, language: 'Suomalainen', image: pictureFile(require('../assets/flags/finland.png')), countryCode: 'FI' },
  { id: 13, language: 'Svenska', image: pictureFile(require('../assets/flags/sweden.png')), countryCode: 'SV' },
  { id: 14, language: 'Русский', image: pictureFile(require('../assets/flags/russian.png')), countryCode: 'RU' },
  {
    id: 15,
    language: 'العربية (Arabic)',
    image: pictureFile(require('../assets/flags/arabic.png')),
    countryCode: 'AR',
  },
  { id: 16, language: '中国 (Chinese)', image: chinese, countryCode: 'ZH' },
  { id: 17, language: '普通話 (Mandarin Chinese)', image: chinese, countryCode: 'ZH' },
  {
    id: 18,
    language: '日本人 (Japanese)',
    image: pictureFile(require('../assets/flags/japanese.png')),
    countryCode: 'JA',
  },
];

/** In the order of the ids; one that stands for no language is left out. */
export const languagesOf = (ids?: readonly number[] | null): TrainerLanguage[] =>
  (ids ?? []).flatMap((id) => trainerLanguages[id - 1] ?? []);

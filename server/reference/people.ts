import type { Text } from './texts';

/** Sweden's counties. */
export const districts = [
  'Blekinge',
  'Dalarna',
  'Gotland',
  'Gävleborg',
  'Halland',
  'Jämtland',
  'Jönköping',
  'Kalmar',
  'Kronoberg',
  'Norrbotten',
  'Skåne',
  'Stockholm',
  'Södermanland',
  'Uppsala',
  'Värmland',
  'Västerbotten',
  'Västernorrland',
  'Västmanland',
  'Västra Götaland',
  'Örebro',
  'Östergötland',
];

export const competences: { id: number; name: Text }[] = [
  { id: 1, name: { en: 'Dressage', sv: 'Dressyr' } },
  { id: 2, name: { en: 'Show jumping', sv: 'Hoppning' } },
  { id: 3, name: { en: 'Eventing', sv: 'Fälttävlan' } },
  { id: 4, name: { en: 'Icelandic horses', sv: 'Islandshästar' } },
  { id: 5, name: { en: 'Western riding', sv: 'Westernridning' } },
  { id: 6, name: { en: 'Young horses', sv: 'Unghästar' } },
  { id: 7, name: { en: 'Groundwork', sv: 'Arbete från marken' } },
  { id: 8, name: { en: 'Beginners', sv: 'Nybörjare' } },
  { id: 9, name: { en: 'Rider fitness', sv: 'Ryttarfys' } },
  { id: 10, name: { en: 'Mental coaching', sv: 'Mental träning' } },
  { id: 11, name: { en: 'Driving', sv: 'Körning' } },
  { id: 12, name: { en: 'Endurance', sv: 'Distansritt' } },
];

export interface Interest {
  id: number;
  name: Text;
  shortDescription: Text;
  showInRegistration: boolean;
  cover: string;
  colorCode: string;
}

export const interests: Interest[] = [
  {
    id: 1,
    name: { en: 'Dressage', sv: 'Dressyr' },
    shortDescription: { en: 'Suppleness, rhythm and a soft contact.', sv: 'Lösgjordhet, takt och en mjuk kontakt.' },
    showInRegistration: true,
    cover: 'scenes/arena.svg',
    colorCode: '#00C68E',
  },
  {
    id: 2,
    name: { en: 'Show jumping', sv: 'Hoppning' },
    shortDescription: { en: 'From poles on the ground to a full course.', sv: 'Från bommar på marken till hel bana.' },
    showInRegistration: true,
    cover: 'scenes/jump.svg',
    colorCode: '#FFC93E',
  },
  {
    id: 3,
    name: { en: 'Eventing', sv: 'Fälttävlan' },
    shortDescription: { en: 'Three disciplines with one horse.', sv: 'Tre grenar med en och samma häst.' },
    showInRegistration: true,
    cover: 'scenes/forest.svg',
    colorCode: '#A9C4D8',
  },
  {
    id: 4,
    name: { en: 'Hacking', sv: 'Uteritt' },
    shortDescription: { en: 'Out in the woods, in every weather.', sv: 'Ut i skogen, i alla väder.' },
    showInRegistration: true,
    cover: 'scenes/meadow.svg',
    colorCode: '#A8D98C',
  },
  {
    id: 5,
    name: { en: 'Icelandic horses', sv: 'Islandshästar' },
    shortDescription: { en: 'Five gaits and a lot of will.', sv: 'Fem gångarter och mycket vilja.' },
    showInRegistration: true,
    cover: 'scenes/mountain.svg',
    colorCode: '#C3C0FB',
  },
  {
    id: 6,
    name: { en: 'Groundwork', sv: 'Arbete från marken' },
    shortDescription: { en: 'Trust begins beside the horse.', sv: 'Förtroende börjar bredvid hästen.' },
    showInRegistration: true,
    cover: 'scenes/stable.svg',
    colorCode: '#F3B3DD',
  },
  {
    id: 7,
    name: { en: 'Tovanik news', sv: 'Nytt från Tovanik' },
    shortDescription: { en: 'What is new in the app.', sv: 'Vad som är nytt i appen.' },
    showInRegistration: false,
    cover: 'scenes/meadow.svg',
    colorCode: '#8FDCE0',
  },
];

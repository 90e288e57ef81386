/*
 * Holds the choices that describe people: where they live, what trainers can teach and what riders
 * take an interest in. Interests point to competences by id, and through these a rider's interest
 * leads to trainers. Districts stand apart, as bare strings without id or translation, so the name
 * itself is the value.
 */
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

/**
 * The ids are what `interests` refers to, so renumbering here would silently tie interests to the
 * wrong trainers. Not every competence is used there: Western riding, 5, and Mental coaching, 10,
 * belong to no interest.
 */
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

/**
 * An interest is text and looks for the reader, plus the ids that lead to trainers. Its `id` and
 * the numbers in `competences` are two separate series, though both are plain numbers and the
 * compiler can't tell them apart.
 */
export interface Interest {
  id: number;
  name: Text;
  shortDescription: Text;
  /**
   * May be left out, as the news entry does, so whoever shows it has to cope with undefined.
   * `shortDescription` is there for each interest.
   */
  longDescription?: Text;
  /** Trainers with any of these teach it. */
  competences: number[];
  /**
   * False for the news entry alone, which is about the app and not about riding.
   */
  showInRegistration: boolean;
  /**
   * A path within the folder of pictures, not a full address. It needn't be unique: Hacking and
   * the news share `scenes/meadow.svg`, so it can't serve as a key.
   */
  cover: string;
  /**
   * A hash sign and six hexadecimal digits. The type is only string, so a misspelt colour
   * compiles.
   */
  colorCode: string;
}

/**
 * The first three interests happen to have the same numbers as their competences, but the likeness
 * ends there: Icelandic horses is interest 5 and competence 4, Groundwork is interest 6 and
 * competence 7. Hacking has no competence of its own and lists 8 and 12, so a trainer of beginners
 * matches it, and so does one of endurance. The news has an empty list, which no trainer matches.
 */
export const interests: Interest[] = [
  {
    id: 1,
    name: { en: 'Dressage', sv: 'Dressyr' },
    shortDescription: { en: 'Suppleness, rhythm and a soft contact.', sv: 'Lösgjordhet, takt och en mjuk kontakt.' },
    longDescription: {
      en: 'Dressage is the art of making it look easy. Step by step the horse learns to carry itself, and you learn to ask with ever smaller aids. It is the ground that every other discipline stands on, whether you aim for your first test or simply want a happier horse.',
      sv: 'Dressyr är konsten att få det att se lätt ut. Steg för steg lär sig hästen att bära sig, och du lär dig att be med allt mindre hjälper. Den är grunden för alla andra grenar, oavsett om du siktar på din första start eller bara vill ha en gladare häst.',
    },
    competences: [1],
    showInRegistration: true,
    cover: 'scenes/arena.svg',
    colorCode: '#00C68E',
  },
  {
    id: 2,
    name: { en: 'Show jumping', sv: 'Hoppning' },
    shortDescription: { en: 'From poles on the ground to a full course.', sv: 'Från bommar på marken till hel bana.' },
    longDescription: {
      en: 'A good round is made between the fences: an even canter, straight lines and eyes on the next jump. Begin with poles and small gymnastic rows, and let the height come when you both feel sure.',
      sv: 'En bra runda skapas mellan hindren: jämn galopp, raka vägar och blicken på nästa språng. Börja med bommar och små studsserier, och låt höjden komma när ni båda känner er säkra.',
    },
    competences: [2],
    showInRegistration: true,
    cover: 'scenes/jump.svg',
    colorCode: '#FFC93E',
  },
  {
    id: 3,
    name: { en: 'Eventing', sv: 'Fälttävlan' },
    shortDescription: { en: 'Three disciplines with one horse.', sv: 'Tre grenar med en och samma häst.' },
    longDescription: {
      en: 'Dressage, cross-country and show jumping ask for precision, courage and stamina from the same pair. Varied training builds a strong horse, and the trust you win at ditches and water stays with you everywhere.',
      sv: 'Dressyr, terräng och banhoppning kräver precision, mod och uthållighet av samma ekipage. Varierad träning bygger en stark häst, och förtroendet ni vinner vid gravar och vatten har ni med er överallt.',
    },
    competences: [3],
    showInRegistration: true,
    cover: 'scenes/forest.svg',
    colorCode: '#A9C4D8',
  },
  {
    id: 4,
    name: { en: 'Hacking', sv: 'Uteritt' },
    shortDescription: { en: 'Out in the woods, in every weather.', sv: 'Ut i skogen, i alla väder.' },
    longDescription: {
      en: "Hills, roots and long stretches of trot make a horse fit and sure-footed, and clear the rider's head. Learn to plan your rounds, meet traffic calmly and enjoy riding out alone or in company.",
      sv: 'Backar, rötter och långa travsträckor gör hästen stark och säker på foten, och rensar ryttarens huvud. Lär dig planera dina rundor, möta trafik lugnt och njuta av att rida ut ensam eller i sällskap.',
    },
    competences: [8, 12],
    showInRegistration: true,
    cover: 'scenes/meadow.svg',
    colorCode: '#A8D98C',
  },
  {
    id: 5,
    name: { en: 'Icelandic horses', sv: 'Islandshästar' },
    shortDescription: { en: 'Five gaits and a lot of will.', sv: 'Fem gångarter och mycket vilja.' },
    longDescription: {
      en: 'A clean t\u00f6lt comes from balance and a relaxed back, not from the reins. Learn to feel the beat, keep the gaits apart and make the most of a small horse with a big heart.',
      sv: 'En ren tölt kommer ur balans och en avspänd rygg, inte ur tygeln. Lär dig känna takten, hålla isär gångarterna och få ut det bästa av en liten häst med stort hjärta.',
    },
    competences: [4],
    showInRegistration: true,
    cover: 'scenes/mountain.svg',
    colorCode: '#C3C0FB',
  },
  {
    id: 6,
    name: { en: 'Groundwork', sv: 'Arbete från marken' },
    shortDescription: { en: 'Trust begins beside the horse.', sv: 'Förtroende börjar bredvid hästen.' },
    longDescription: {
      en: 'Leading, lungeing and long-reining let you see what you otherwise only feel. Clear body language makes everyday handling safer, and prepares the horse for all that you will ask from the saddle.',
      sv: 'När du leder, longerar och tömkör ser du det du annars bara känner. Ett tydligt kroppsspråk gör vardagen tryggare och förbereder hästen för allt du kommer att be om från sadeln.',
    },
    competences: [7],
    showInRegistration: true,
    cover: 'scenes/stable.svg',
    colorCode: '#F3B3DD',
  },
  {
    id: 7,
    name: { en: 'Tovanik news', sv: 'Nytt från Tovanik' },
    shortDescription: { en: 'What is new in the app.', sv: 'Vad som är nytt i appen.' },
    competences: [],
    showInRegistration: false,
    cover: 'scenes/meadow.svg',
    colorCode: '#8FDCE0',
  },
];

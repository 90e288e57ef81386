import type { Language } from '../database/people/records';
import { day } from '../database/time';

type Words = Record<Language, string>;

const saying: Words = { en: 'Old stable saying', sv: 'Gammalt stallord' };

const quotes: { text: Words; author?: Words }[] = [
  { text: { en: 'The horse is your mirror.', sv: 'Hästen är din spegel.' } },
  { text: { en: 'No hoof, no horse.', sv: 'Ingen hov, ingen häst.' }, author: saying },
  {
    text: { en: 'Ride your horse forward and set it straight.', sv: 'Rid din häst framåt och rikta den rak.' },
    author: { en: 'Gustav Steinbrecht', sv: 'Gustav Steinbrecht' },
  },
  {
    text: { en: 'Ask often, be content with little, reward much.', sv: 'Begär ofta, nöj dig med lite, belöna mycket.' },
    author: { en: 'Étienne Beudant', sv: 'Étienne Beudant' },
  },
  { text: { en: 'A good horse is never a bad colour.', sv: 'En bra häst har aldrig fel färg.' }, author: saying },
  {
    text: { en: 'Calm, forward, straight.', sv: 'Lugn, framåt, rak.' },
    author: { en: 'Alexis L’Hotte', sv: 'Alexis L’Hotte' },
  },
];

export function quoteOfTheDay(language: Language) {
  const quote = quotes[Math.floor(Date.now() / day) % quotes.length];
  return quote ? { text: quote.text[language], author: quote.author?.[language] ?? '' } : null;
}

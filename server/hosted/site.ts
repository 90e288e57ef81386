/*
 * Serves a fixed set of text pages as HTML. The part of the path after `/hosted/site/` is looked
 * up as a key in `pages`, and `renderPage` sets the entry's language, title and paragraphs into
 * one template. The texts are constants in memory, so an answer reads neither file nor database,
 * and a further page takes only a further entry.
 */
import type { FastifyInstance } from 'fastify';

/**
 * The texts go into the HTML as they stand and are read as markup, so a literal `<` or `&` has to
 * be written as an entity. `language` becomes the `lang` attribute of the page.
 */
interface Page {
  language: 'en' | 'sv';
  title: string;
  paragraphs: string[];
}

/** By the public address that each page stands for. */
const pages: Record<string, Page> = {
  'tovanik.com/terms': {
    language: 'en',
    title: 'Terms of use',
    paragraphs: [
      'These terms apply between you and Tovanik when you use the app as a rider, trainer or horse expert.',
      'You are responsible for what you share in the app, and for riding within your own and your horse’s ability.',
      'A lesson is agreed between rider and trainer. Prices include VAT where the trainer charges it, and a lesson can be cancelled free of charge up to 24 hours before it starts.',
      'You may close your account at any time. What you have paid for stays available until then.',
    ],
  },
  'tovanik.se/villkor': {
    language: 'sv',
    title: 'Användarvillkor',
    paragraphs: [
      'Villkoren gäller mellan dig och Tovanik när du använder appen som ryttare, tränare eller hästexpert.',
      'Du ansvarar för det du delar i appen, och för att rida efter din egen och hästens förmåga.',
      'En lektion avtalas mellan ryttare och tränare. Priserna innehåller moms där tränaren tar ut den, och en lektion kan avbokas utan kostnad fram till 24 timmar innan den börjar.',
      'Du kan avsluta ditt konto när du vill. Det du har betalat för finns kvar tills dess.',
    ],
  },
  'tovanik.com/privacy': {
    language: 'en',
    title: 'Privacy policy',
    paragraphs: [
      'We keep what you tell us about yourself and your horses, so that the app can show it to you and to those you share it with.',
      'Films of your rides are analysed automatically. Only you, and the trainer you choose, can see the result.',
      'We never sell your information. Partners hear from us only if you have asked for their offers.',
      'Write to us to see, correct or delete what we keep about you.',
    ],
  },
  'tovanik.se/integritet': {
    language: 'sv',
    title: 'Integritetspolicy',
    paragraphs: [
      'Vi sparar det du berättar om dig och dina hästar, så att appen kan visa det för dig och dem du delar det med.',
      'Filmer av dina ritter analyseras automatiskt. Bara du, och den tränare du väljer, kan se resultatet.',
      'Vi säljer aldrig dina uppgifter. Våra partner hör av sig bara om du har bett om deras erbjudanden.',
      'Skriv till oss om du vill se, rätta eller ta bort det vi har sparat om dig.',
    ],
  },
  'support.tovanik.com/en/faq': {
    language: 'en',
    title: 'FAQ',
    paragraphs: [
      'How do I book a lesson? Choose a trainer, then a type of lesson and a free time.',
      'How do I film a ride? Open Tools and start an analysis: the app guides you.',
      'How do I share a horse? Open the horse in the training diary and press Share.',
    ],
  },
  'support.tovanik.com/sv/faq': {
    language: 'sv',
    title: 'Vanliga frågor',
    paragraphs: [
      'Hur bokar jag en lektion? Välj en tränare, sedan typ av lektion och en ledig tid.',
      'Hur filmar jag en ritt? Öppna Verktyg och starta en analys: appen visar hur du gör.',
      'Hur delar jag en häst? Öppna hästen i träningsdagboken och tryck på Dela.',
    ],
  },
  'tovanik.com/marketing-material': {
    language: 'en',
    title: 'Marketing material',
    paragraphs: ['Posters and pictures that tell your riders where to book you, ready to print or share.'],
  },
  'tovanik.se/marknadsmaterial': {
    language: 'sv',
    title: 'Marknadsmaterial',
    paragraphs: [
      'Affischer och bilder som berättar för dina ryttare var de bokar dig, klara att skriva ut eller dela.',
    ],
  },
};

/**
 * Sent within each page, which therefore needs no second request for a stylesheet.
 */
const look =
  'body{margin:0 auto;max-width:640px;padding:24px 20px 48px;font:16px/1.6 system-ui,sans-serif;color:#242d30}h1{font-size:24px;line-height:1.3}';

/**
 * The title serves both the browser tab and the heading. Paragraphs are joined with nothing
 * between them, as an array put straight into the template would show commas: "A" and "B" become
 * `<p>A</p><p>B</p>`. The head and body tags are left out, which HTML allows.
 */
export const renderPage = ({ language, title, paragraphs }: Page) =>
  `<!doctype html><html lang="${language}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
  `<title>${title}</title><style>${look}</style><h1>${title}</h1>${paragraphs.map((text) => `<p>${text}</p>`).join('')}</html>`;

/** The maker's public pages, as `/hosted/site/` and the public address. */
export async function site(app: FastifyInstance): Promise<void> {
  // The wildcard takes slashes too, so a key with several parts, such as those ending in
  // `/en/faq`, arrives whole in `params['*']`. A named parameter would stop at the first slash.
  app.get<{ Params: { '*': string } }>('/hosted/site/*', async ({ params }, reply) => {
    // `pages` is an ordinary object, so a bare lookup of `constructor` would find an inherited
    // member and not `undefined`. The key must match exactly: other capitals or a slash at the end
    // lead to the 404.
    const page = Object.hasOwn(pages, params['*']) ? pages[params['*']] : undefined;
    if (!page) return reply.code(404).send({ error: 'There is no such page' });
    // Fastify sends a string as plain text unless told otherwise, and a browser would then show
    // the tags.
    return reply.type('text/html; charset=utf-8').send(renderPage(page));
  });
}

/*
 * Holds one exercise for horse and rider in three levels of rising difficulty, written out in each
 * language, and prepares it for a given reader. The reader's language picks the texts, and the
 * reader's origin turns the picture paths into full addresses. The videos are shared by the
 * languages and are matched to the levels by position alone.
 */
import type { Language } from '../../database/people/records';
import type { Reader } from '../../database/views';

/**
 * Carries no number and no video: a level is known by its place in the array, and
 * `horseExerciseIn` adds the video from that place.
 */
type Level = { blurb: string; how: string[]; tips: string; caution: string };

/**
 * `Record` makes the compiler demand an entry for each language, but not the same number or order
 * of levels. Both lists have to run in step, since the second Swedish level shows the same video
 * as the second English one.
 */
const exercise: Record<Language, { title: string; levels: Level[] }> = {
  en: {
    title: 'Transitions on the circle',
    levels: [
      {
        blurb: 'Walk and trot in turn, until the horse stays soft in the contact.',
        how: ['Ride a 20 metre circle in trot.', 'Walk for a quarter of the circle.', 'Trot on in the same outline.'],
        tips: 'Prepare each transition with a half-halt, and breathe out as you ask.',
        caution: 'Warm up for at least ten minutes, and ride as much on both reins.',
      },
      {
        blurb: 'Change the bend in walk between two circles in trot.',
        how: [
          'Trot a figure of eight of two circles.',
          'Walk a few strides where they meet.',
          'Bend anew and trot on.',
        ],
        tips: 'Make the horse straight for one length before you bend the other way.',
        caution: 'If the head comes behind the vertical, ride forward and give the rein.',
      },
      {
        blurb: 'Add the canter, to bring the hind legs further under.',
        how: ['Canter one circle.', 'Trot where the circles meet, and change the bend.', 'Canter on the new lead.'],
        tips: 'Wait for a calm trot before you ask for the canter.',
        caution: 'This is hard work: rest on a long rein after three rounds.',
      },
    ],
  },
  sv: {
    title: 'Övergångar på volten',
    levels: [
      {
        blurb: 'Växla mellan skritt och trav tills hästen är mjuk i stödet hela vägen.',
        how: ['Rid på stora volten i trav.', 'Skritta en fjärdedel av volten.', 'Trava igen i samma form.'],
        tips: 'Förbered varje övergång med en halvhalt, och andas ut när du ger hjälpen.',
        caution: 'Värm upp i minst tio minuter och rid lika mycket i båda varven.',
      },
      {
        blurb: 'Ställ om i skritt mellan två volter i trav.',
        how: ['Trava en åtta av två volter.', 'Skritta några steg där de möts.', 'Ställ om och trava igen.'],
        tips: 'Rakrikta hästen en hästlängd innan du böjer åt andra hållet.',
        caution: 'Om hästen går bakom lodplanet: rid framåt och ge efter på tygeln.',
      },
      {
        blurb: 'Lägg till galoppen, så att bakbenen kommer längre in under kroppen.',
        how: ['Galoppera en volt.', 'Bryt av till trav där volterna möts och ställ om.', 'Fatta ny galopp.'],
        tips: 'Vänta in en lugn trav innan du fattar galopp.',
        caution: 'Övningen är jobbig: skritta på lång tygel efter tre varv.',
      },
    ],
  },
};

/**
 * Builds new objects on each call, so the shared texts stay as they are. The index starts at 0 and
 * the file names at 1: the first level gets `/pictures/exercises/level-1.mp4`, the third
 * `level-3.mp4`. A fourth level would ask for `level-4.mp4`, so the file has to be added along
 * with the text.
 */
export const horseExerciseIn = ({ language, origin }: Reader) => ({
  title: exercise[language].title,
  levels: exercise[language].levels.map((level, index) => ({
    ...level,
    video: { url: `${origin}/pictures/exercises/level-${index + 1}.mp4`, width: 360, height: 640 },
  })),
});

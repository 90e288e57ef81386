/*
 * Holds the exercises that `adviceOn` hands out, as plain data without logic. A text is reached in
 * three steps, by body area, by whether the rider sits on the horse, and by language, as in
 * `riderExercises.hands.unmounted.sv`. What comes out is a tuple of five texts, in which the
 * position alone tells what each text is for.
 */
import type { Language } from '../../database/people/records';

/**
 * These names are more than keys: `adviceOn` puts them into picture addresses, so `legs` leads to
 * `/pictures/exercises/legs-mounted.svg` and `legs-unmounted.svg`. Renaming an area means renaming
 * its two files as well. For a new area the compiler demands exercises below, but it can't tell
 * that the pictures are lacking.
 */
export type BodyArea = 'posture' | 'hands' | 'legs' | 'balance';

/**
 * The labels inside the tuple are there for the reader and aren't checked. `adviceOn` unpacks the
 * five texts in this order into `actualTitle`, `howToText`, `helpsWithText`, `targetsText` and
 * `carefulText`. A missing or a sixth text fails to compile, but two texts in the wrong order
 * don't: the rider would then see, say, the warning where the muscles belong.
 */
type Exercise = Record<Language, [title: string, how: string, why: string, targets: string, careful: string]>;

/**
 * Each area serves three angles, so its exercises have to suit them all: those under `balance` are
 * given for `upperBodyTilt`, `shoulderDrop` and `hipDrop` alike, and only the sentence in `advice`
 * speaks of the single fault. The languages are written out separately, so a changed amount has to
 * be changed twice: the plank says 20 seconds, three times, in both. The curly apostrophe in words
 * like “Don’t” keeps the single-quoted strings whole, where a straight one would end them.
 */
export const riderExercises: Record<BodyArea, { mounted: Exercise; unmounted: Exercise }> = {
  posture: {
    mounted: {
      en: [
        'Grow tall in halt',
        'Halt, fix your eyes on a point far ahead and let the crown of your head rise. Walk on for ten strides without losing the height. Repeat five times.',
        'It teaches you how it feels to have ear, shoulder and hip in one line.',
        'Neck and deep back muscles',
        'Don’t hollow your back or hold your breath.',
      ],
      sv: [
        'Väx i halt',
        'Gör halt, fäst blicken långt fram och sträck på dig ända upp i hjässan. Skritta tio steg utan att sjunka ihop. Upprepa fem gånger.',
        'Du lär dig hur det känns att ha öra, axel och höft i lodlinje.',
        'Nacken och ryggens djupa muskler',
        'Svanka inte och håll inte andan.',
      ],
    },
    unmounted: {
      en: [
        'The plank',
        'Rest on your forearms and toes with your body in a straight line. Hold for 20 seconds, three times.',
        'A strong trunk keeps you upright through transitions.',
        'Stomach, back and shoulders',
        'Put your knees down as soon as your lower back sags.',
      ],
      sv: [
        'Plankan',
        'Stå på underarmar och tår med kroppen i en rak linje. Håll i 20 sekunder, tre gånger.',
        'En stark bål håller dig upprätt i övergångarna.',
        'Mage, rygg och axlar',
        'Sätt ned knäna så fort ländryggen börjar hänga.',
      ],
    },
  },
  hands: {
    mounted: {
      en: [
        'Carry a tray',
        'Lay a short whip under both thumbs and keep it level and still through a lap of walk and a lap of trot.',
        'You see at once when one hand rises, drops or pulls.',
        'Elbows, wrists and an even contact',
        'Keep your elbows soft, so that the hands still follow the mouth.',
      ],
      sv: [
        'Bär en bricka',
        'Lägg ett kort spö under båda tummarna och håll det vågrätt och stilla ett varv i skritt och ett varv i trav.',
        'Du ser direkt när en hand åker upp, sjunker eller drar.',
        'Armbågar, handleder och ett jämnt stöd',
        'Var mjuk i armbågarna, så att handen fortfarande följer munnen.',
      ],
    },
    unmounted: {
      en: [
        'Rowing with a band',
        'Fasten a rubber band at waist height. Draw your elbows to your sides and let them forward slowly. Twelve times, three rounds.',
        'The arms can relax when the shoulder blades carry them.',
        'Upper back and shoulders',
        'Keep your shoulders away from your ears.',
      ],
      sv: [
        'Rodd med gummiband',
        'Fäst ett gummiband i midjehöjd. Dra armbågarna intill kroppen och släpp fram dem långsamt. Tolv gånger, tre varv.',
        'Armarna kan slappna av när skulderbladen bär dem.',
        'Övre ryggen och axlarna',
        'Dra inte upp axlarna mot öronen.',
      ],
    },
  },
  legs: {
    mounted: {
      en: [
        'Light seat in trot',
        'Rise out of the saddle for one long side and let your weight sink into your heels. Sit down without moving your lower legs.',
        'You can only stay up when your feet are under you.',
        'Thighs, calves and ankles',
        'Hold the mane or a neck strap, never your balance in the reins.',
      ],
      sv: [
        'Lätt sits i trav',
        'Stå i lätt sits en långsida och låt vikten sjunka ned i hälarna. Sätt dig igen utan att flytta underskänklarna.',
        'Du kan bara stå kvar när du har fötterna under dig.',
        'Lår, vader och fotleder',
        'Ta tag i manen eller en halsrem, håll aldrig balansen i tyglarna.',
      ],
    },
    unmounted: {
      en: [
        'Hip stretch in a lunge',
        'Kneel on one knee with the other foot well ahead. Press your hip forward for 30 seconds, then change sides.',
        'Open hips let the legs hang down where they belong.',
        'Hip flexors and the front of the thighs',
        'Keep the front knee over the ankle.',
      ],
      sv: [
        'Höftstretch i utfall',
        'Stå på ett knä med den andra foten långt fram. Pressa höften framåt i 30 sekunder och byt sedan sida.',
        'Rörliga höfter låter benen hänga ned där de ska vara.',
        'Höftböjare och lårens framsida',
        'Håll det främre knät rakt över fotleden.',
      ],
    },
  },
  balance: {
    mounted: {
      en: [
        'Straight down the centre line',
        'Walk down the centre line towards a mirror or a friend, with the same weight on both seat bones. Check that your zip is over the mane.',
        'Crooked feels straight to whoever is used to it, until they see it.',
        'Seat bones and waist',
        'Make sure first that the saddle lies straight.',
      ],
      sv: [
        'Rakt på medellinjen',
        'Skritta längs medellinjen mot en spegel eller en vän, med lika mycket vikt på båda sittbenen. Se efter att dragkedjan är mitt över mankammen.',
        'Snett känns rakt för den som är van vid det, tills man ser det.',
        'Sittben och midja',
        'Kontrollera först att sadeln ligger rakt.',
      ],
    },
    unmounted: {
      en: [
        'Diagonal lift',
        'On all fours, stretch out one arm and the opposite leg. Hold for three breaths and change sides. Eight times on each.',
        'It evens out the strength of your two sides.',
        'Back, seat and the sides of the trunk',
        'Keep your hips level, and lift no higher than your back.',
      ],
      sv: [
        'Diagonallyft',
        'Stå på alla fyra och sträck ut ena armen och motsatt ben. Håll i tre andetag och byt sida. Åtta gånger per sida.',
        'Övningen jämnar ut styrkan mellan höger och vänster sida.',
        'Rygg, säte och bålens sidor',
        'Håll höfterna i samma höjd och lyft inte högre än ryggen.',
      ],
    },
  },
};

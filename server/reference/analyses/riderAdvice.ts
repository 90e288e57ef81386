/*
 * Turns a measured angle of the rider into advice: one sentence on how to improve, and two
 * exercises to practise. Each angle has its own sentence but shares its exercises with the other
 * angles of the same body area. `adviceOn` looks up the area and the sentence here, then fetches
 * the exercises for that area from `riderExercises`, all in the reader's language.
 */
import type { Angle } from '../../database/analyses/grades';
import type { Reader } from '../../database/views';
import type { Text } from '../texts';
import { type BodyArea, riderExercises } from './riderExercises';

/**
 * `Record<Angle, …>` makes a new angle fail to compile until it has a sentence and an area. The
 * twelve angles spread evenly, three to an area: `hands`, for example, serves `upperArmPose`,
 * `foreArmPose` and `elbowDrop`.
 */
const advice: Record<Angle, { area: BodyArea } & Text> = {
  headPitch: {
    area: 'posture',
    en: 'Carry your head over your shoulders and look where you are going, between the horse’s ears.',
    sv: 'Bär huvudet rakt över axlarna och titta dit du ska, mellan hästens öron.',
  },
  upperBodyPitch: {
    area: 'posture',
    en: 'Bring your shoulders over your hips, so that your weight rests on both seat bones.',
    sv: 'För axlarna rakt över höfterna, så att vikten vilar på båda sittbenen.',
  },
  upperArmPose: {
    area: 'hands',
    en: 'Let your upper arms hang from the shoulders, with the elbows just in front of your body.',
    sv: 'Låt överarmarna hänga från axlarna, med armbågarna strax framför kroppen.',
  },
  foreArmPose: {
    area: 'hands',
    en: 'Keep a straight line from your elbow through your hand to the bit.',
    sv: 'Håll en rak linje från armbågen genom handen till bettet.',
  },
  lowerLeg: {
    area: 'legs',
    en: 'Let your leg hang long, with the heel straight below your hip.',
    sv: 'Låt benet hänga långt, med hälen rakt under höften.',
  },
  headTilt: {
    area: 'posture',
    en: 'Keep your ears level, also in the turns: a tilted head takes your weight with it.',
    sv: 'Håll öronen i samma höjd, även i svängarna: ett lutande huvud tar vikten med sig.',
  },
  upperBodyTilt: {
    area: 'balance',
    en: 'Sit over the middle of the saddle and make both sides of your waist equally long.',
    sv: 'Sitt mitt över sadeln och gör båda sidorna av midjan lika långa.',
  },
  shoulderDrop: {
    area: 'balance',
    en: 'One shoulder is lower than the other. Breathe out and let both sink equally far.',
    sv: 'Den ena axeln är lägre än den andra. Andas ut och låt båda sjunka lika mycket.',
  },
  hipDrop: {
    area: 'balance',
    en: 'Feel for the same weight on both seat bones, and don’t collapse in the hip.',
    sv: 'Känn efter att du har lika mycket vikt på båda sittbenen, och vik dig inte i höften.',
  },
  elbowDrop: {
    area: 'hands',
    en: 'Carry both elbows at the same height, close to your sides.',
    sv: 'Bär båda armbågarna i samma höjd, nära kroppen.',
  },
  kneeDrop: {
    area: 'legs',
    en: 'One knee creeps up. Soften the thigh and let both knees sink down along the saddle.',
    sv: 'Det ena knät kryper upp. Slappna av i låret och låt båda knäna sjunka ned längs sadeln.',
  },
  ankleDrop: {
    area: 'legs',
    en: 'Check that your stirrups are equally long, and tread evenly in both.',
    sv: 'Kontrollera att stiglädren är lika långa, och trampa lika mycket i båda stigbyglarna.',
  },
};

/**
 * The result depends on nothing but the arguments and the tables. Two angles of one area, such as
 * `kneeDrop` and `ankleDrop`, differ only in `improvementSuggestion`.
 */
export function adviceOn(angle: Angle, { language, origin }: Reader) {
  // The computed key picks the sentence by language: for 'sv' this reads `advice[angle].sv`.
  const { area, [language]: improvementSuggestion } = advice[angle];
  // `as const` keeps the two names as literals, so that they can index `riderExercises`. Their
  // order here is the order in the answer: mounted first.
  const exerciseCategories = (['mounted', 'unmounted'] as const).map((name) => {
    // Unpacked by position, so the order of the names has to match the tuple in `riderExercises`.
    // They are all strings, and a swap would compile.
    const [actualTitle, howToText, helpsWithText, targetsText, carefulText] = riderExercises[area][name][language];
    // The file name comes from the area and not the angle: `headTilt` gives `posture-mounted.svg`
    // and `posture-unmounted.svg`. Four areas with two names each need eight pictures, the same
    // for both languages.
    const images = [{ publicUrl: `${origin}/pictures/exercises/${area}-${name}.svg` }];
    return { name, exercises: [{ actualTitle, images, howToText, helpsWithText, targetsText, carefulText }] };
  });
  return { improvementSuggestion, exerciseCategories };
}

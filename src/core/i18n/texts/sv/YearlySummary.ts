/*
 * Supplies the Swedish wording for a summary of the rider's year, grouped by topic from the intro
 * through analyses, trainings, horse and distances to sharing. Many sentences are split into
 * pieces, with a lead-in, a noun and a closing remark under separate keys, so a change to one
 * piece has to be read together with its neighbours. Placeholders, `<strong>` runs, line breaks
 * and blanks at the ends are compared with the English texts by the dictionary test.
 */
import type { YearlySummary as English } from '../en/YearlySummary';
import type { TextsLike } from '../types';

/**
 * Some plurals hold only the noun, such as `video` and `videoklipp`, so they show no number
 * themselves. Others include it: LOGGED_ACTIVITIES gives "1 Loggat pass" for a count of 1 and "5
 * Loggade pass" for 5. A count of 0 also takes `other`, because no group here has a `zero` form.
 * The `one` form writes the 1 out, so the English `one` must have no placeholder either. The blank
 * that ends GPS.MESSAGE is part of the text and has to match the English one.
 */
export const YearlySummary: TextsLike<typeof English> = {
  SLOGAN: {
    IS_A: 'is a',
    WRAP: 'WRAP!',
  },
  OPEN_SUMMARY: 'Se ditt år!',
  MY_TRASK_YEAR: 'Mitt Trask-år',
  INTRO: {
    BLURB: 'Wow, dags att summera året!\nVi tar en titt på allt du har åstadkommit...',
    START: 'Starta',
  },
  VELOR_INTRO: {
    BLURB: 'Förbättra din sits och hållning!',
  },
  VELOR_STATS: {
    UPLOADED: 'Du har\nladdat upp',
    UPLOADED_VIDEOS: { one: 'video', other: 'videoklipp' },
    LIVE: 'Spelat in',
    LIVE_ANALYSES: { one: 'realtidsanalys', other: 'realtidsanalyser' },
    PAID: 'Analyserat',
    PAID_RESULTS: { one: 'resultat', other: 'resultat' },
    AWESOME: 'Grymt!',
    CONTINUE: 'Få fler insikter',
    TRY_ANALYTICS: 'Häng med i ridrevolutionen och testa Korvane Analytics!',
    CREATE_ANALYSIS: 'Skapa analys',
  },
  IMPROVEMENT: {
    TRANSITION: 'Nu tittar vi på utvecklingen!',
    YOU_IMPROVED: 'Du har förbättrat dig',
    IN_PACE: 'i %{pace} sedan din första analys',
    WOW: 'WOW!',
    WHAT_A_STAR: 'Vilken stjärna ✨',
  },
  DIGITAL_TRAININGS: {
    TRANSITION: 'Dessutom...',
    YOU_DID: 'Du genomförde',
    TRAININGS: { one: 'digital träning', other: 'digitala träningar' },
    FAVOURITE_TRAINER: 'Din favorittränare verkar vara',
  },
  HORSE: {
    TRANSITION: 'Bästa vänner!',
    YOU_AND_HORSE: 'Du + %{horseName}',
    RIDES_TOGETHER: { one: 'pass tillsammans', other: 'pass tillsammans' },
    GREAT_TEAM: 'Ett riktigt bra team!',
    MESSAGE: 'Det verkar som att du och %{horseName} har haft fina stunder tillsammans.',
  },
  HORSE_EVENTS: {
    TRANSITION: 'Fortsätt så!',
    LOGGED: 'Du loggade',
    PLANNED: 'Du planerade',
    ACTIVITIES: { one: 'aktivitet', other: 'aktiviteter' },
    MESSAGE: 'Bra jobbat, heja dig!',
  },
  GPS: {
    TRANSITION: 'Och sen...',
    IN_TOTAL: 'Totalt',
    KM_RIDDEN: 'km i sadeln',
    LONGEST: 'Längsta ritt: <strong>%{distance}</strong>',
    FASTEST: 'Topphastighet: <strong>%{speed}</strong>',
    MESSAGE: 'Bra jobbat, fortsätt så! Kan du spåra fler kilometer %{year}? ',
  },
  SHARE: {
    ACTION: 'Dela mitt år',
    FACEBOOK_STORIES: 'Facebook stories',
    INSTAGRAM_STORIES: 'Instagram stories',
    SNAPCHAT: 'Snapchat',
    OTHER: 'Annat',
    ANALYSES: '%{count} sitsanalys utförd',
    ANALYSES_IMPROVED: 'Förbättrades %{percent} i år',
    LOGGED_ACTIVITIES: { one: '1 Loggat pass', other: '%{count} Loggade pass' },
    PLANNED_ACTIVITIES: { one: '1 Planerat pass', other: '%{count} Planerade pass' },
    TOP_X_THIS_YEAR: 'Topp %{topPlace} i år',
    DIGITAL_TRAININGS: { one: 'Digital träning', other: 'Digitala träningar' },
    RIDDEN_TOTAL: '%{distance} trackat totalt',
    MY: 'Mitt',
    TRASK_YEAR: 'Trask-år',
    TOP_RIDER: 'Jag är en <strong>Top %{topPlace}</strong>\nTovanikryttare i år!',
    EMPTY:
      'Gå in i det nya året i full galopp!\nAnalysera din sits med\nKorvane Analytics\noch nå dina\nmål för %{year} 💪',
  },
};

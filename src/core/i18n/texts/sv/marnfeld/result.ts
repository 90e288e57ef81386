/*
 * Supplies the Swedish wording for the result of a video analysis, covering both the rider's
 * posture and the horse's movement. The groups follow the parts of the result: camera side, body
 * parts, measured values, stability, the horse's angles and stride, exercises, sharing and
 * comparison with another video. Titles and messages lie side by side in small groups, so that a
 * measure and its explanation are found under the same key prefix. The values are put in
 * afterwards by `t`, which replaces `%{value}` and `%{time}` and leaves the `<strong>` tags in the
 * returned string.
 */
import type { RESULT as English } from '../../en/marnfeld/result';
import type { TextsLike } from '../../types';

/**
 * METRIC.IDEAL writes the degree sign itself while METRIC.YOU does not: a value of 12 gives
 * "Ideal: <strong>12°</strong>" but "Du: <strong>12</strong>", so a unit for YOU must come with
 * the value. If a value is not passed, the placeholder stays visible in the text. Some messages
 * state targets as plain words, such as 90° or more for JOWL, and do not follow a change of the
 * numbers elsewhere. The line break in HELP.COUNTER_CANTER must be matched in English.
 * VELOR_MESSAGE speaks of the rider's seat and TORMI_MESSAGE of the horse, so they are not
 * interchangeable.
 */
export const RESULT: TextsLike<typeof English> = {
  SIDE: {
    LEFT: 'Vänster',
    BACK: 'Bakifrån',
    RIGHT: 'Höger',
  },
  POSE: {
    HEAD: 'Huvud',
    UPPER_BODY: 'Överkropp',
    UPPER_ARM: 'Överarm',
    FOREARM: 'Underarm',
    LOWER_LEG: 'Underskänkel',
    HEAD_TILT: 'Huvudlutning',
    SHOULDER_DROP: 'Axellutning',
    HIP_DROP: 'Höftlutning',
    UPPER_BODY_TILT: 'Överkroppslutning',
    ELBOW_DROP: 'Armbågslutning',
    KNEE_DROP: 'Knälutning',
    ANKLE_DROP: 'Fotledslutning',
  },
  METRIC: {
    YOU: 'Du: <strong>%{value}</strong>',
    IDEAL: 'Ideal: <strong>%{value}°</strong>',
  },
  PROGRESS: {
    YOU: 'Du',
    AVG_ALL: 'Snitt alla anv.',
    LOW: 'Nu kör vi!',
    HIGH: 'Idealposition',
  },
  BODY_PART_DETAILS: {
    TITLE: 'Del för del',
  },
  STABILITY: {
    TITLE: 'Stabilitet i hand & skänkel',
    SUBTITLE: 'Försök att hålla händer och skänklar så stilla som möjligt.',
    SHAKY: 'Ostadig',
    STEADY: 'Stadig',
    HAND: 'Hand',
    LEG: 'Skänkel',
    MAX: 'Bäst',
    AVG: 'Snitt',
  },
  HORSE: {
    CURRENT_HORSE: 'Aktuell video',
    COMPARED_HORSE: 'Jämförelse',
    ANALYSIS_DURATION: 'Längd <strong>%{time}</strong>',
    TRACKED_DURATION: 'Analyserbar <strong>%{value}</strong>',
    AVG_TRACKING: 'Videon kunde vara bättre',
    BAD_TRACKING: 'Videon är inte tillräckligt bra',
    AVG_ANGLE: 'Medelvinkel',
    MIN_ANGLE: 'Minsta vinkel',
    MAX_ANGLE: 'Största vinkel',
    AVG_KNEE_BEND_ANGLE: 'Genomsnittlig vinkel',
    RANGE: 'Räckvidd',
    STRIDE: {
      TITLE: 'Stegtid',
      MESSAGE:
        'Så lång tid tar det för hästen att ta ett steg. Alla hästar är olika och stegtiden beror på sådant som ras, mankhöjd och gångart.',
      SIDE_BY_SIDE: 'Sida vid sida',
      OVERLAY: 'Överlagrat',
    },
    HEAD: {
      ANGLE: {
        TITLE: 'Huvudposition',
        MESSAGE:
          'Det här är ett mått på vinkeln mellan hästens huvud och lodplanet. I dressyr är det bäst om nosryggen är strax framför lodplanet, men inte så långt fram att hästen sträcker ut nosen.',
      },
      TIME: {
        TITLE: 'Tid per position',
        SUBTITLE: 'Så lång tid var huvudet i respektive position.',
        BEHIND: 'Bakom',
        GOOD: 'Lod',
        FRONT: 'Framför',
      },
    },
    JOWL: {
      TITLE: 'Ganaschvinkel',
      MESSAGE:
        'Det här är vinkeln mellan hästens hals och huvud. För att hästen ska ha det bekvämt ska ganaschen vara formad som ett U, inte som ett V. Sikta på en vinkel på 90° eller mer.',
    },
    NECK: {
      TITLE: 'Halsvinkel',
      MESSAGE: 'Det här är ett mått på vinkeln på din hästs hals, från manken till nacken.',
    },
    ELBOW_KNEE: {
      TITLE: 'Övre frambenet',
      MESSAGE:
        'Det här är räckvidden i din hästs steg, alltså skillnaden mellan hur långt fram (sträckning) och hur långt bak (böjning) hästen för övre delen av frambenet under ett steg. Det finns inga bestämda målzoner för de här vinklarna, men generellt är en större rörelse mer önskvärd.',
    },
    KNEE_BEND: {
      TITLE: 'Framknäets böjning',
      MESSAGE:
        'Det här är den genomsnittliga vinkeln på framknäet när det är helt böjt. Generellt anses en gångart vara mer uttrycksfull ju mer knäet böjs (tillsammans med andra rörelser, till exempel i bogen, som ännu inte ingår i analysen). Hur mycket knäet böjs beror på många saker, bland annat ras, ålder, gångart och utbildningsnivå.',
    },
    STIFLE_HOCK: {
      TITLE: 'Övre bakbenet',
      MESSAGE:
        'Det här är räckvidden i din hästs steg, alltså skillnaden mellan hur långt fram (sträckning) och hur långt bak (böjning) hästen för övre delen av bakbenet under ett steg. Det finns inga bestämda målzoner för de här vinklarna, men generellt är en större rörelse mer önskvärd. Övre bakbenet har oftast mindre räckvidd än frambenet.',
    },
    HOCK_BEND: {
      TITLE: 'Hasens böjning',
      MESSAGE:
        'Det här är den genomsnittliga vinkeln på hasen när den är helt böjd. Det finns inget bra eller dåligt värde, eftersom det beror på många saker som ras, ålder, gångart och utbildningsnivå.',
    },
    SHORT_TIME: {
      MINUTES: 'min',
      SECONDS: 'sek',
    },
    EXERCISE: {
      MESSAGE: 'Här är en övning som kan hjälpa dig och din häst att bli starkare och nå ett ännu bättre resultat.',
      TIPS: 'Tips',
      REPLAY: 'Spela från början',
      LEGEND: 'Vad symbolerna betyder',
      LEVEL_1: '<strong>Nivå 1</strong> (Mycket lätt)',
      LEVEL_2: '<strong>Nivå 2</strong> (Lätt)',
      LEVEL_3: '<strong>Nivå 3</strong> (Medel)',
      LEVEL_4: '<strong>Nivå 4</strong> (Svår)',
    },
    HELP: {
      BASIC_PACES: 'Grundgångarter',
      HALT: 'Halt',
      VARIANTS: 'Tempon inom gångarten',
      WORKING: 'Arbetstempo',
      COLLECTED: 'Samlat',
      EXTENDED: 'Ökat',
      COUNTER_CANTER: 'Förvänd\ngalopp',
      TRANSITIONS: 'Övergångar',
      LATERAL_MOVEMENTS: 'Sidvärtsrörelser',
      LEG_YIELD: 'Skänkelvikning',
      HALF_PASS: 'Diagonalsluta',
      SHOULDER_IN: 'Öppna',
      TRAVERS: 'Sluta',
    },
    DISCLAIMER: {
      TITLE: 'Om ditt resultat',
      MESSAGE:
        'Tänk på att analysens resultat bygger på videon som du har laddat upp. Resultatet kan variera beroende på sådant som videokvalitet, ljus, bakgrund och utrustning. Den gröna zonen i resultatet utgår från att hästens huvud ska hållas i en stadig position med nosryggen strax framför lodplanet, eftersom forskning tyder på att bland annat muskelaktivitet och andning annars kan påverkas negativt.',
    },
  },
  DELETE: {
    TITLE: 'Ta bort analys',
    MESSAGE: 'Vill du verkligen ta bort analysen? Det går inte att ångra.',
  },
  NO_LONGER_AVAILABLE: 'Den här analysen är inte längre tillgänglig.',
  EDIT: 'Redigera analys',
  UPLOADING_VIDEO: 'Synkar',
  NAME: 'Namn',
  DATE: 'Datum',
  FULL_SCREEN: 'Visa videon i helskärm',
  SHARE: {
    TITLE: 'Dela ditt resultat!',
    VIDEO: 'Video',
    IMAGE: 'Analysresultat',
    SELECT_CONTENT: 'Välj video eller analysresultat.',
    VELOR_MESSAGE:
      'Professionell sitsanalys, direkt i din mobil! Lyft din ridning med vår revolutionerande AI-baserade sitsanalys.',
    TORMI_MESSAGE:
      'Professionell hästanalys, direkt i din mobil! Lyft din ridning med vår revolutionerande AI-baserade hästanalys.',
    IMPROVING_POSTURE: 'Jag förbättrar min sits!',
    INSTAGRAM_STORIES: 'Instagram stories',
    FACEBOOK_STORIES: 'Facebook stories',
    DOWNLOAD: 'Ladda ner',
    MORE: 'Mer',
    PLEASE_WAIT: 'Vänta lite',
    DOWNLOADING_WAIT: 'Vänta medan videon laddas ner',
    DOWNLOADING_COMPLETED: 'Nedladdningen är klar',
    DOWNLOADED_VIDEO: 'Videon sparades i din mobil.',
    DOWNLOADED_IMAGE: 'Bilden sparades i din mobil.',
  },
  COMPARE: {
    SECTION: {
      EMPTY: 'Jämför resultatet med hästar från Tovaniks bibliotek eller välj en egen video.',
      COMPARE: 'Jämför',
      COMPARED_TO: 'Jämfört med',
      CHANGE: 'Ändra',
    },
    OVERLAY: {
      TITLE: 'Välj häst att jämföra med',
      CURRENT: 'Aktuell',
      CLEAR: 'Rensa',
      COMPARE: 'Jämför',
      NO_ANALYSES: 'Du har inga videor att jämföra med än.',
      CLEAR_BUTTON: 'Rensa jämförelsen',
      MY_LIST: 'Mina videor',
      TOVANIK_LIST: 'Tovaniks bibliotek',
    },
  },
};

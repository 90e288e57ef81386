/*
 * Holds the Swedish texts for the riding analysis feature, from choosing a live recording or an
 * uploaded video, through picking the gait and waiting for the analysis, to reading results,
 * following progress and sharing with students. The texts are grouped by screen or step, and some
 * groups split further into rider, trainer or horse wording. The RESULT group comes from its own
 * module and is placed in the object as it is. The English texts serve only as a type here, so
 * this module supplies no English wording for a key that has no Swedish text.
 */
import type { Marnfeld as English } from '../en/Marnfeld';
import type { TextsLike } from '../types';
import { RESULT } from './marnfeld/result';

/**
 * Gives the type of the whole English object a short name, so the types below can look up
 * SET_HORSE and take it out without repeating typeof English. The import is type-only, which is
 * enough for typeof in a type position; reading English as a value here would not compile.
 */
type Texts = typeof English;
/**
 * The English SET_HORSE type without NO_RIDER_HORSES, a key the Swedish group does not define.
 * Texts['SET_HORSE'] reads the nested type, and Omit drops that one key from it while the rest
 * stay. Omit accepts key names that do not exist, so if the English key were renamed, this line
 * would stop having an effect without an error of its own. A Swedish text added for
 * NO_RIDER_HORSES should go together with removing this exception.
 */
type SetHorseTexts = Omit<Texts['SET_HORSE'], 'NO_RIDER_HORSES'>;

export const Marnfeld: TextsLike<Omit<Texts, 'SET_HORSE'> & { SET_HORSE: SetHorseTexts }> = {
  LIVE_TRACKING: 'Live-inspelning',
  VIDEO_UPLOAD: 'Videouppladdning',
  VELOR_TITLE: 'Korvane Analytics',
  MY_ANALYTICS_TITLE: 'Mina analyser',
  STUDENT_ANALYTICS: 'Elevens analyser',
  LEARN_MORE: 'Läs mer',
  BY_TOVANIK_TITLE: 'by Tovanik',
  LIST: {
    TOP_TAB_NAVIGATION: {
      ANALYSES: 'Analyser',
      PROGRESS: 'Utveckling',
      STUDENTS: 'Elever',
      NEW_ANALYSIS_BUTTON_LABEL: 'Ny analys',
    },
    MY_PROGRESS: {
      ME: 'Jag',
      MY_HORSE: 'Min häst',
      POSSESIVE_HORSE: '%{ownerName}s häst',
      UNASSIGNED_HORSE: 'Okänd häst',
    },
    NO_ANALYSES_MESSAGE: 'Det finns inga analyser att visa än.',
    NO_VIDEO: 'Videon är inte tillgänglig',
    NO_ANALYSES_TRAINER_MESSAGE: {
      PART_A: 'Inga nya analyser.\nResultat som du har delat med dina elever hittar du under ',
      PART_B: 'Elever',
      PART_C: '. Eller skapa en ',
      PART_D: 'ny analys.',
    },
    COMPLETED_ANALYSES_SECTION: {
      HEADER_TITLE: 'Färdiga analyser',
      HEADER_SUMMARY_TEMPLATE:
        'Du har analyserat <strong>skritt\u00a0(%{walksNumber}), trav\u00a0(%{trotsNumber}), galopp\u00a0(%{cantersNumber}), mix\u00a0(%{mixedNumber})</strong>',
    },
    UPLOAD: {
      TITLE: 'Laddar upp video, %{progress}',
    },
    NO_CONNECTION: {
      TITLE: 'Uppladdningen är pausad',
      MESSAGE:
        'Videon kan inte laddas upp på grund av problem med nätverket. Vi försöker igen automatiskt så länge Tovanik-appen är öppen.',
    },
    UNPAID_ANALYSIS: {
      ANALYSIS_PROCESSING_TITLE_TEXT: 'Analyserar video, %{progress}',
      INITIALIZING: 'Startar AI...',
      ESTIMATING_TIME: 'Beräknar tid kvar...',
      TIME_LEFT: 'Tid kvar: %{time}',
      DURATION_TEMPLATE: 'Längd: %{duration}',
    },
    PAID_ANALYSIS: {
      VIEW_DETAILS: 'Visa detaljer',
    },
  },
  PROGRESS: {
    IMPROVEMENT: {
      TITLE: '%{value}% förbättring',
      MESSAGE: 'från första till senaste sessionen',
    },
    FANCY_PLACEHOLDER: {
      TITLE: 'Inte tillräckligt med analyser i %{pace}',
      MESSAGE:
        'Lägg till två eller fler analyser för att följa din utveckling i olika gångarter och få en detaljerad jämförelse, kroppsdel för kroppsdel.',
    },
    SIMPLE_PLACEHOLDER: {
      TITLE: 'Inga data att jämföra ännu',
    },
    DEVIATIONS: {
      TITLE: 'Att förbättra i %{pace}',
      MESSAGE: 'Det här kan du förbättra för att komma närmare idealsitsen.',
    },
    PREVIOUS_ANALYSES: {
      TITLE: 'Tidigare analyser',
      MESSAGE:
        'Fördjupa dig i detaljerna! Jämför dina vinklar med idealpositionen och förbättra din sits med personliga övningar.',
      IMPROVEMENT_AREAS: {
        zero: 'Inga förbättringsområden',
        one: 'Förbättringsområde',
        other: 'Förbättringsområden',
      },
      SHOW_MORE: 'Visa mer',
    },
    HORSE: {
      SELECT_METRIC: 'Välj måttenhet',
      ALL_METRICS: 'Alla mått',
      TIME_IN_VERTICAL: 'Tid inom lod',
      MIN: 'min',
      MAX: 'max',
      AVG_ANGLE: 'Medel: <strong>%{value}</strong>',
      AVG_FLEXION: 'Böjning (medel)',
      AVG_EXTENSION: 'Längning (medel)',
    },
  },
  SELECT_VIDEO_SOURCE: {
    TITLE: 'Analysera direkt eller ladda upp en video?',
    MESSAGE:
      'Du kan antingen analysera en ryttare direkt med mobilens kamera eller ladda upp en video från ditt bibliotek.',
    CAMERA: 'Analysera med mobilens kamera',
    VIDEO: 'Ladda upp video',
    HORSE_TIP: {
      TITLE: 'Viktigt!',
      MESSAGE: 'För att få ett korrekt resultat ska du placera kameran i mitten av en volt och rida runt den.',
    },
  },
  SELECT_PACE: {
    TITLE: 'Vilken gångart vill du analysera?',
    MESSAGE: {
      RIDER:
        'Du får det mest detaljerade resultatet om du analyserar varje gångart för sig (rekommenderas). Vill du analysera mer än en gångart väljer du mix. Resultatet visar då din genomsnittliga hållning.',
      HORSE: 'Du får det mest detaljerade resultatet om du analyserar varje gångart för sig (rekommenderas).',
    },
  },
  ANALYSIS_RESULTS_SCREEN: {
    SUMMARY: {
      TITLE: 'Sammanfattning',
      SUB_TITLE: 'Här är en sammanfattning av de förbättringsområden som hittades i analysen.',
      NO_DEVATIONS_SUB_TITLE: 'Grattis! Du har inga avvikelser. Bra jobbat!',
      EXERCISE: {
        MOUNTED_TITLE: 'Uppsuttna övningar',
        UNMOUNTED_TITLE: 'Avsuttna övningar',
        HOW_TITLE: 'Hur',
        HELPS_WITH_TITLE: 'Varför',
        TARGETS_TITLE: 'Tränar',
        CAREFUL_TITLE: 'Tänk på',
      },
    },
    HOW_TO_GUIDLINE: {
      UPPER_TITLE: 'Guide',
      TITLE: 'Så använder du analysverktyget!',
      QUESTION_1: 'Hur fungerar det?',
      ANSWER_1: {
        RIDER:
          'Du kan analysera din sits med mobilens kamera eller med en video som du redan har:\n1. Tryck på ”Ny analys”.\n2. Välj om du vill filma nu eller ladda upp en video.\n3. Välj vilken gångart du vill analysera.\n4. Filma din ridning eller välj en video från ditt bibliotek.\n5. Vänta tills analysen är klar och tryck sedan på ”Visa detaljer” för att se ditt resultat.',
        TRAINER:
          'Du kan analysera en ryttares sits med mobilens kamera eller med en video som du redan har:\n1. Tryck på ”Ny analys”.\n2. Välj om du vill filma nu eller ladda upp en video.\n3. Välj vilken gångart du vill analysera.\n4. Filma ryttaren eller välj en video från ditt bibliotek.\n5. Vänta tills analysen är klar och tryck sedan på ”Visa detaljer” för att se resultatet.\n6. Tryck på ”Skicka till elev” för att dela resultatet med din elev.',
      },
      QUESTION_2: 'Behöver jag någon annan utrustning än min mobil?',
      ANSWER_2: 'Nej, du behöver bara din mobil.',
      QUESTION_3: 'Varför ska jag analysera min sits?',
      ANSWER_3:
        'Din sits påverkar hur väl hästen förstår dina hjälper och hur fritt den kan röra sig. Analysen visar vad du kan förbättra i din hållning, ger dig övningar som hjälper och låter dig följa din utveckling över tid.',
      QUESTION_4: 'Hur ofta ska jag analysera min sits?',
      ANSWER_4:
        'Det tar tid innan en ny hållning sitter, så regelbundna analyser säger mer än en enda. Vi rekommenderar att du analyserar din sits en till två gånger i månaden.',
    },
    REMINDER: {
      NEAREST_INFO: 'Din nästa analys är planerad till %{date}',
      NEAREST_PRESS: 'Visa påminnelse',
      CREATE_INFO:
        'Få ut det mesta av Korvane Analytics. Gör en sitsanalys en till två gånger i månaden och följ din utveckling.',
      REMIND_ME: 'Påminn mig',
      SAVE: 'Spara',
    },
  },
  PACE: {
    walk: 'Skritt',
    trot: 'Trav',
    canter: 'Galopp',
    mixed: 'Mix',
  },
  LIVE_TRACK: {
    PERMISSIONS: {
      TITLE: 'Åtkomst till kameran',
      MESSAGE: 'Ge åtkomst till kameran för att analysera din sits och spara videor',
    },
    ERROR_STARTING: 'Det gick inte att starta spårningen',
    ERROR_TRACKING: 'Ett fel inträffade under spårningen',
    ERROR_RECORDING: 'Ett fel inträffade under inspelningen',
    START_RECORDING: 'Starta',
    STOP_RECORDING: 'Stoppa inspelning',
    TOAST: {
      PROCESSING: 'Bearbetar',
      RIDER_DETECTED: 'Ryttare hittad!',
      HORSE_DETECTED: 'Häst hittad!',
      RIDER_LOST: 'Rikta kameran mot ryttaren',
      HORSE_LOST: 'Rikta kameran mot hästen',
    },
    SAVE: {
      TITLE: 'Nöjd?',
      MESSAGE: 'Då går vi vidare till resultatet! Eller gör ett nytt försök.',
      YES: 'Ja, analysera den här',
      NO: 'Nej, ta bort och börja om',
      EXIT: 'Avsluta, analysera en annan gång',
      CONFIRM_DELETION: 'Vill du verkligen ta bort inspelningen?',
    },
    LOW_FPS: {
      TITLE: 'Få bättre kvalitet på spårningen',
      MESSAGE:
        'Din enhet har inte fullt stöd för kameraspårning i realtid, vilket påverkar hur exakt resultatet blir. Vill du ladda upp en video istället?',
    },
  },
  UPLOAD_VIDEO: {
    TOO_LONG: {
      TITLE: 'Videon är för lång',
      MESSAGE: 'Videon måste vara kortare än 2 minuter. Vill du välja en kortare video?',
    },
    TOO_LARGE: {
      TITLE: 'Videon är för stor',
      MESSAGE: 'Videofilen måste vara mindre än 1 GB. Vill du välja en mindre video?',
    },
    ACCESS_DENIED: {
      MESSAGE: 'Ge åtkomst till dina videor för att ladda upp en video',
    },
    INVALID_FILE: {
      MESSAGE: 'Tyvärr går det inte att ladda upp den här videon. Vill du välja en annan?',
    },
  },
  RESULT,
  STATS_CARD: {
    NEW: 'NYHET!',
    START_ANALYSIS: 'Analysera nu!',
    ANALYSES_DONE: {
      one: 'Analys\ngjorda',
      other: 'Analyser\ngjorda',
    },
    THIS_MONTH: 'Denna\nmånad',
  },
  INTRO: {
    RIDER_FEATURES: {
      TITLE: 'Det här får du',
      TEXT_1: 'Med hjälp av maskininlärning följer och analyserar Tovanik din hållning med vetenskaplig precision.',
      TEXT_2: 'Få direkt insikt i din position: sits, skänklar, händer, överkropp och mycket mer.',
      TEXT_3: 'Få övningar som förbättrar din sits, din ridning och din hästs välmående.',
    },
    HORSE_FEATURES: {
      TEXT_1:
        'Få värdefulla insikter om hur hästens huvudposition varierar både under ett ridpass och över tid, och se vad som blir bättre.',
      TEXT_2:
        'Håll koll på hur hästen bär sitt huvud, så att du tidigt kan upptäcka problem eller obehag och förebygga dem.',
      TEXT_3:
        'Förstå biomekaniken i samspelet mellan häst och ryttare, så att du kan förfina din teknik och kommunikationen med din häst.',
    },
  },
  ONBOARDING: {
    INITIAL: {
      TITLE: 'Du har väl inte missat Korvane Analytics?',
      START: 'Analysera min sits nu!',
      SKIP: 'Hoppa över, testa senare',
    },
    FINAL: {
      TITLE: 'Analysera din sits idag!',
      START: 'Testa nu!',
      SKIP: 'Inte nu, gå till appen.',
    },
    MESSAGE:
      'Förbättra din sits, dina hjälper och kommunikationen med din häst med Tovaniks Korvane Analytics, direkt i mobilen.',
  },
  SHARE_ACCESS: {
    TITLE: 'Skicka till elev',
    SUBTITLE: 'Dela resultatet med din elev',
    MY_STUDENTS: 'Mina elever',
    ALL_USERS: 'Alla ryttare',
    INPUT_PLACEHOLDER: 'Sök ryttare på namn eller e-post',
    NO_USERS: 'Inga användare hittades',
    NO_STUDENTS: 'Du har inga kontakter än. Börja med att söka efter dina elever på namn eller e-post!',
    SENT: 'Skickat',
    SEND_RESULT: {
      SUCCESS: {
        TITLE: 'Resultatet har delats',
        MESSAGE: 'Nu har %{userName} tillgång till analysen!',
      },
    },
  },
  SET_HORSE: {
    ASSIGN_HORSE: 'Koppla häst',
    SELECT_HORSE: 'Välj häst',
    RATIONALE: 'Ange vilken häst som analyserades, så att du kan följa dess utveckling.',
    ASSIGNED: 'Kopplad',
  },
  TIPS: {
    HOW_TO_FILM: 'Hur filmar jag?',
    GUIDE: 'En guide till rättvisande resultat!',
    GOT_IT: 'Jag förstår!',
    MORE_TIPS: 'Mer utförliga tips här',
    ONE_RIDER: {
      TITLE: 'Filma EN ryttare',
      MESSAGE: 'Ha bara 1 häst och ryttare i bild och se till att hästen inte försvinner bakom hinder!',
    },
    DURATION: {
      TITLE: 'Filma i 10-20 s',
    },
    FRAME: {
      TITLE: 'Håll ryttare & häst i bild',
    },
    ORIENTATION: {
      TITLE: 'Filma stående ELLER liggande...',
      MESSAGE: 'Byt inte medan du filmar.',
    },
    POSE: {
      TITLE: 'Filma ryttaren från sidan eller bakifrån',
      MESSAGE:
        'Rid på en 20-metersvolt runt personen som filmar. Eller filma rakt bakifrån eller framifrån medan ryttaren rider på ett rakt spår.',
    },
    JUMPING: {
      TITLE: 'Inte för hoppning!',
      MESSAGE: 'Analysen gäller din sits i markarbetet (hoppning kommer snart!)',
    },
  },
  STUDENTS: {
    NOT_FOUND: 'Ingen elev hittades. Tänk på att listan bara visar elever som du redan har delat minst en analys med.',
    NO_STUDENTS:
      'Dela analyser med dina elever och följ deras utveckling. Tryck på ”Skicka till elev” när du tittar på ett analysresultat.',
  },
  REMINDER_POPUP: {
    TITLE: 'Dags för din nästa analys!',
    MESSAGE:
      'Det var ett tag sedan du analyserade din sits. Med regelbundna analyser kan du följa hur din hållning och prestation utvecklas.',
    START_ANALYSIS: 'Starta analys',
    SET_REMINDER: 'Ställ in påminnelse',
  },
};

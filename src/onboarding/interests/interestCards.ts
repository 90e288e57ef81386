import { ColorfulSvg } from '@/components/icons';
import type { FeaturesOfInterest } from '@/core/api';
import type { TextKey } from '@/core/i18n';
import { shuffle } from '@/core/shuffle';

export type InterestName = keyof FeaturesOfInterest;

export const noInterests: FeaturesOfInterest = {
  logPlanActivities: false,
  gpsTracking: false,
  korvaneAnalytics: false,
  digitalTraining: false,
  gatherKnowledge: false,
  moreHorseInfo: false,
};

type Card = { name: InterestName; Icon: typeof ColorfulSvg.Horse; title: TextKey };

const cards: readonly Card[] = [
  {
    name: 'logPlanActivities',
    Icon: ColorfulSvg.SigningDocument,
    title: 'SelectInterests.LOG_PLAN_ACTIVITIES_CARD_TITE',
  },
  { name: 'gpsTracking', Icon: ColorfulSvg.MapMarker, title: 'SelectInterests.TRACK_GPS_CARD_TITE' },
  { name: 'korvaneAnalytics', Icon: ColorfulSvg.Increase, title: 'SelectInterests.KORVANE_ANALYTICS' },
  { name: 'digitalTraining', Icon: ColorfulSvg.HorseBackRiding, title: 'SelectInterests.DIGITAL_TRAINING_CARD_TITE' },
  { name: 'gatherKnowledge', Icon: ColorfulSvg.Cinema, title: 'SelectInterests.GATHER_KNOWLEDGE_CARD_TITE' },
  { name: 'moreHorseInfo', Icon: ColorfulSvg.Horse, title: 'SelectInterests.ADD_MORE_HORSE_INFO_CARD_TITE' },
];

const inRowsOfTwo = <Item>(items: readonly Item[]) =>
  items.flatMap((_, index) => (index % 2 === 0 ? [items.slice(index, index + 2)] : []));

/** In an order drawn anew at each start of the app, so that no feature is always the first. */
export const cardRows = inRowsOfTwo(shuffle(cards));

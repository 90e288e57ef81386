import { ColorfulSvg } from '@/components/icons';
import type { FeaturesOfInterest } from '@/core/api';
import { type ListKey, type TextKey, t } from '@/core/i18n';

export const RelatedFeaturesScreenType = {
  DIARY: 'DIARY',
  DIGITAL_TRAINING: 'DIGITAL_TRAINING',
  VIDEOS: 'VIDEOS',
  COMMON: 'COMMON',
  NO_INTERESTS: 'NO_INTERESTS',
} as const;
export type RelatedFeaturesScreenType = (typeof RelatedFeaturesScreenType)[keyof typeof RelatedFeaturesScreenType];

export const getRelatedFeaturesScreenType = (interests: FeaturesOfInterest): RelatedFeaturesScreenType => {
  const { logPlanActivities, gpsTracking, moreHorseInfo, digitalTraining, gatherKnowledge } = interests;
  const groups: RelatedFeaturesScreenType[] = [];
  if (logPlanActivities || gpsTracking || moreHorseInfo) groups.push('DIARY');
  if (digitalTraining) groups.push('DIGITAL_TRAINING');
  if (gatherKnowledge) groups.push('VIDEOS');
  return groups.length > 1 ? 'COMMON' : (groups[0] ?? 'NO_INTERESTS');
};

type SectionSource = { sectionIcon: typeof ColorfulSvg.Horse; name: TextKey; items: ListKey };

const diary = {
  sectionIcon: ColorfulSvg.CalendarDiary,
  name: 'TrainingDiary.ONBOARDING.RELATED_FEATURES.DIARY.NAME',
} as const;
const digitalTraining = {
  sectionIcon: ColorfulSvg.HorseBackRiding,
  name: 'TrainingDiary.ONBOARDING.RELATED_FEATURES.DIGITAL_TRAINING.NAME',
} as const;
const videos = {
  sectionIcon: ColorfulSvg.Cinema,
  name: 'TrainingDiary.ONBOARDING.RELATED_FEATURES.VIDEOS.NAME',
} as const;

const aBitOfAll: readonly SectionSource[] = [
  {
    sectionIcon: ColorfulSvg.Increase,
    name: 'TrainingDiary.ONBOARDING.RELATED_FEATURES.KORVANE_ANALYTICS.NAME',
    items: 'TrainingDiary.ONBOARDING.RELATED_FEATURES.KORVANE_ANALYTICS.ITEMS',
  },
  { ...diary, items: 'TrainingDiary.ONBOARDING.RELATED_FEATURES.COMMON.DIARY_ITEMS' },
  { ...digitalTraining, items: 'TrainingDiary.ONBOARDING.RELATED_FEATURES.COMMON.DIGITAL_TRAINING_ITEMS' },
  { ...videos, items: 'TrainingDiary.ONBOARDING.RELATED_FEATURES.COMMON.VIDEOS_ITEMS' },
];

const sections: Record<RelatedFeaturesScreenType, readonly SectionSource[]> = {
  DIARY: [{ ...diary, items: 'TrainingDiary.ONBOARDING.RELATED_FEATURES.DIARY.ITEMS' }],
  DIGITAL_TRAINING: [{ ...digitalTraining, items: 'TrainingDiary.ONBOARDING.RELATED_FEATURES.DIGITAL_TRAINING.ITEMS' }],
  VIDEOS: [{ ...videos, items: 'TrainingDiary.ONBOARDING.RELATED_FEATURES.VIDEOS.ITEMS' }],
  COMMON: aBitOfAll,
  NO_INTERESTS: aBitOfAll,
};

type FeatureLine = { text: string; isSubItem: boolean; index: number };

export type FeatureSection = { sectionIcon: typeof ColorfulSvg.Horse; sectionName: string; lines: FeatureLine[] };

/** The lines are numbered through all sections, as they appear one after the other. */
export const getFeaturesListForScreenType = (type: RelatedFeaturesScreenType): { features: FeatureSection[] } => {
  let index = 0;
  const line = (text: string, isSubItem: boolean): FeatureLine => ({ text, isSubItem, index: index++ });
  return {
    features: sections[type].map(({ sectionIcon, name, items }) => ({
      sectionIcon,
      sectionName: t(name),
      lines: t(items).flatMap((item) =>
        typeof item === 'string' ? line(item, false) : item.map((subItem) => line(subItem, true)),
      ),
    })),
  };
};

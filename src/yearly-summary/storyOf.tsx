import type { ComponentProps, ReactElement } from 'react';
import { t } from '@/core/i18n';
import { GenericTransition } from './kit/GenericTransition';
import { ShareSlide } from './share/ShareSlide';
import { ShareTransition } from './share/ShareTransition';
import { DigitalTrainingSlide, GpsSlide, HorseEventsSlide, HorseSlide } from './slides/countSlides';
import { FirstSlide } from './slides/FirstSlide';
import { sectionColors } from './slides/sectionColors';
import { VelorImprovementSlide } from './slides/VelorImprovementSlide';
import { VelorIntroSlide } from './slides/VelorIntroSlide';
import { velorHeadIcon } from './slides/VelorSlideIcon';
import { VelorStatsSlide } from './slides/VelorStatsSlide';
import type { Summary } from './useYearlySummary';

type Slide = (onNextSlide: () => void) => ReactElement;

type Section = {
  transition: Pick<ComponentProps<typeof GenericTransition>, 'titleText' | 'color' | 'iconElement'>;
  /** None when the year has nothing of this kind. */
  slide?: Slide | null;
};

const sectionsOf = (
  year: number,
  { analyticsImprovement, digitalTrainings, topHorse, eventsRanking, gps }: Summary,
): Section[] => [
  {
    transition: { titleText: t('YearlySummary.IMPROVEMENT.TRANSITION'), iconElement: velorHeadIcon },
    slide: analyticsImprovement && ((next) => <VelorImprovementSlide {...analyticsImprovement} onNextSlide={next} />),
  },
  {
    transition: { titleText: t('YearlySummary.DIGITAL_TRAININGS.TRANSITION'), color: sectionColors.digitalTrainings },
    slide: digitalTrainings && ((next) => <DigitalTrainingSlide {...digitalTrainings} onNextSlide={next} />),
  },
  {
    transition: { titleText: t('YearlySummary.HORSE.TRANSITION'), color: sectionColors.topHorse },
    slide:
      topHorse &&
      ((next) => (
        <HorseSlide
          horseName={topHorse.name}
          horsePhoto={topHorse.avatar}
          eventsCount={topHorse.eventsCount}
          onNextSlide={next}
        />
      )),
  },
  {
    transition: { titleText: t('YearlySummary.HORSE_EVENTS.TRANSITION'), color: sectionColors.eventsRanking },
    slide:
      eventsRanking &&
      ((next) => (
        <HorseEventsSlide
          plannedCount={eventsRanking.plannedEventsCount}
          loggedCount={eventsRanking.loggedEventsCount}
          onNextSlide={next}
        />
      )),
  },
  {
    transition: { titleText: t('YearlySummary.GPS.TRANSITION'), color: sectionColors.gps },
    slide: gps && ((next) => <GpsSlide {...gps} year={year} onNextSlide={next} />),
  },
];

/** The slides in their order. The first two need no data, so that the rider can begin while it loads. */
export const storyOf = (year: number, summary: Summary | null): Slide[] => {
  const opening: Slide[] = [
    (next) => <FirstSlide year={year} onNextSlide={next} />,
    (next) => <VelorIntroSlide onNextSlide={next} />,
  ];
  if (!summary) return opening;

  const photos = [...summary.photos];
  const sections = sectionsOf(year, summary).flatMap(({ transition, slide }): Slide[] => {
    const photo = slide && photos.shift();
    if (!slide || !photo) return [];
    return [(next) => <GenericTransition {...transition} imageSource={photo} onNextSlide={next} />, slide];
  });
  return [
    ...opening,
    (next) => <VelorStatsSlide {...summary.analyses} onNextSlide={next} />,
    ...sections,
    (next) => <ShareTransition onNextSlide={next} />,
    () => <ShareSlide year={year} summary={summary} />,
  ];
};

import type { ActivityRecord } from '@/core/api';
import { formatLessonTime } from '@/core/format';
import { getTrainingTypeNameOrRaw } from '@/state/activities';
import { Section, SectionLabels } from '../Section';

export const LessonRows = ({ lesson }: { lesson: Pick<ActivityRecord, 'date' | 'duration' | 'type' | 'location'> }) => {
  const { date, duration, type, location } = lesson;
  return (
    <>
      <Section sectionName={SectionLabels.TIME} sectionData={formatLessonTime(date, duration)} />
      <Section
        sectionName={SectionLabels.BOOKING}
        sectionData={`${duration} min (${getTrainingTypeNameOrRaw(type)})`}
      />
      {!!location && <Section sectionName={SectionLabels.LOCATION} sectionData={location} />}
    </>
  );
};

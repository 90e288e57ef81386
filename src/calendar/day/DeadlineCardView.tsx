import { Touchable } from '@/components/buttons/Touchable';
import type { CalendarDeadline } from '@/core/api';
import { t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';
import { DayCardView } from '../DayCardView';
import { TimelineRow } from '../TimelineRow';

export const DeadlineCardView = ({ deadline }: { deadline: CalendarDeadline }) => (
  <TimelineRow>
    <Touchable
      disabled={!deadline.canObtainAudioFeedback}
      onPress={() => NavigationService.navigate('AudioFeedback', { activityId: deadline.id })}
    >
      <DayCardView
        slotType={t('Calendar.FEEDBACK_TRAINING')}
        riderName={deadline.riderName}
        freeText={deadline.message}
      />
    </Touchable>
  </TimelineRow>
);

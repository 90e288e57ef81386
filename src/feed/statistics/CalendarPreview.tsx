import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import type { NearestSlotsStats, SlotTimeSpan } from '@/core/api';
import { formatAsTodayOrDate, formatTimes } from '@/core/format';
import { t } from '@/core/i18n';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { Figure, SlideHeader } from './slideParts';

const lineOf = ({ date, startTime, endTime }: SlotTimeSpan) =>
  `${formatAsTodayOrDate(date)}, ${formatTimes(startTime, endTime)}`;

export const CalendarPreview = ({ nextBooking, nextFreeSlot }: NearestSlotsStats) => (
  <>
    <SlideHeader
      title={t('Calendar.CALENDAR')}
      link={{ text: t('Feed.GO_TO_CALENDAR'), onPress: NavigationShortcuts.activity.calendar }}
    />
    {nextFreeSlot && (
      <Figure label={`${t('Calendar.NEAREST_FREE_SLOT')}:`} value={lineOf(nextFreeSlot)} style={styles.span} />
    )}
    {nextBooking && <Figure label={t('Calendar.BOOKED_TIME')} value={lineOf(nextBooking)} style={styles.span} />}
  </>
);

const styles = StyleSheet.create({
  span: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'flex-start', marginBottom: space.xSmall },
});

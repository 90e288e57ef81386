import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { space, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import type { TimeSpanOfDay } from '@/core/api';
import { formatTimeMoment } from '@/core/format';
import { type TextKey, t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { getNextTimeSlot } from '@/state/calendar';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { CardFrame } from '../cards/CardFrame';
import { cardText } from '../cardText';
import { isToday } from '../TypeAndStatus';

const useNextTimeSlot = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  useEffect(() => {
    const load = () => dispatch(getNextTimeSlot());
    load();
    return navigation.addListener('focus', load);
  }, [dispatch, navigation]);
  return useAppSelector(({ nextTimeSlot }) => nextTimeSlot.nextTimeSlot);
};

export const CalendarTimeSlotWidget = ({ onPress }: { onPress(): void }) => {
  const { date, bookedActivityTimes, nextAvailableTimeSlotDate, nextAvailableTimeSlotTime } = useNextTimeSlot();
  return (
    <CardFrame>
      {date ? (
        <View style={styles.row}>
          <ColorfulSvg.Calendar width={40} height={40} fill={colors.deepGreen} />
          <View style={styles.column}>
            <TimeSpan
              heading="Calendar.NEAREST_FREE_SLOT"
              day={nextAvailableTimeSlotDate}
              times={nextAvailableTimeSlotTime}
            />
            <TimeSpan heading="Calendar.BOOKED_TIME" day={date} times={bookedActivityTimes} />
          </View>
        </View>
      ) : (
        <Text style={styles.empty}>{t('Calendar.CALENDAR_TIME_SLOT_WIDGET')}</Text>
      )}
      <Btn text={t('Calendar.CALENDAR')} onPress={() => onPress()} />
    </CardFrame>
  );
};

const formatAsTodayOrDate = (day: string) => (isToday(day) ? t('Calendar.TODAY') : dayjs(day).format('MMM DD'));

const TimeSpan = ({ heading, day, times }: { heading: TextKey; day?: string; times?: TimeSpanOfDay | null }) => {
  if (!day || !times?.startTime || !times.endTime) return null;
  return (
    <View>
      <Text style={cardText.label}>{t(heading)}</Text>
      <Text style={[cardText.value, styles.time]}>
        {`${formatAsTodayOrDate(day)},\n${formatTimeMoment(times.startTime)} - ${formatTimeMoment(times.endTime)}`}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.large },
  column: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xLarge, rowGap: space.medium },
  time: { textTransform: 'capitalize' },
  empty: { ...text.body, textAlign: 'center' },
});

import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { space, text } from '@/components/design';
import { useEachView } from '@/components/hooks/useEachView';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import { formatAsTodayOrDate, formatTimes, upperFirstLetter } from '@/core/format';
import { type TextKey, t } from '@/core/i18n';
import { colors } from '@/core/theme';
import {
  getBookedEndTime,
  getBookedStartTime,
  getDate,
  getNextFreeTimeSlotDate,
  getNextFreeTimeSlotEndTime,
  getNextFreeTimeSlotStartTime,
  getNextTimeSlot,
} from '@/state/calendar';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { CardFrame } from '../cards/CardFrame';
import { cardText } from '../cardText';

const useNextTimeSlot = () => {
  const dispatch = useAppDispatch();
  useEachView(() => dispatch(getNextTimeSlot()));
  return {
    free: {
      day: useAppSelector(getNextFreeTimeSlotDate),
      start: useAppSelector(getNextFreeTimeSlotStartTime),
      end: useAppSelector(getNextFreeTimeSlotEndTime),
    },
    booked: {
      day: useAppSelector(getDate),
      start: useAppSelector(getBookedStartTime),
      end: useAppSelector(getBookedEndTime),
    },
  };
};

export const CalendarTimeSlotWidget = ({ onPress }: { onPress(): void }) => {
  const { free, booked } = useNextTimeSlot();
  return (
    <CardFrame>
      {booked.day ? (
        <View style={styles.row}>
          <ColorfulSvg.Calendar width={40} height={40} fill={colors.deepGreen} />
          <View style={styles.column}>
            <TimeSpan heading="Calendar.NEAREST_FREE_SLOT" {...free} />
            <TimeSpan heading="Calendar.BOOKED_TIME" {...booked} />
          </View>
        </View>
      ) : (
        <Text style={styles.empty}>{t('Calendar.CALENDAR_TIME_SLOT_WIDGET')}</Text>
      )}
      <Btn text={t('Calendar.CALENDAR')} onPress={() => onPress()} />
    </CardFrame>
  );
};

// Not left to `textTransform`: an iPhone would write "9:00 Am".
const dayText = (day: string) => formatAsTodayOrDate(day).split(' ').map(upperFirstLetter).join(' ');

const TimeSpan = ({ heading, day, start, end }: { heading: TextKey; day?: string; start?: string; end?: string }) => {
  if (!day || !start || !end) return null;
  return (
    <View>
      <Text style={cardText.label}>{t(heading)}</Text>
      <Text style={cardText.value}>{`${dayText(day)},\n${formatTimes(start, end)}`}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.large },
  column: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: space.large, rowGap: space.medium },
  empty: { ...text.body, textAlign: 'center' },
});

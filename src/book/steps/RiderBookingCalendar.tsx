import { StyleSheet, View } from 'react-native';
import Calendar from '@/calendar/Calendar';
import { CalendarLoader } from '@/calendar/CalendarLoader';
import { space } from '@/components/design';
import { useFocusBlur } from '@/components/hooks';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { attribution } from '@/platform/attribution';
import { getSelectedDate } from '@/state/calendar';
import { getStore } from '@/state/getStore';
import { useOwnChoices } from './useOwnChoices';

export default function RiderBookingCalendar({ navigation }: ScreenProps<'BookCalendar'>) {
  useFocusBlur(() => attribution.logEvent('booking flow 3rd step (Calendar)'));
  useOwnChoices(() => CalendarLoader.loadCalendarForDate(getSelectedDate(getStore().getState())));
  return (
    <View style={styles.belowProgressBar}>
      <Calendar isRider navigation={navigation} />
    </View>
  );
}

const styles = StyleSheet.create({
  belowProgressBar: { flex: 1, paddingTop: space.medium, backgroundColor: colors.white },
});

import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { useFocusBlur } from '@/components/hooks';
import { LoadingScreen } from '@/components/screen-states';
import { t } from '@/core/i18n';
import type { ScreenProps } from '@/navigator/routeParams';
import { attribution } from '@/platform/attribution';
import { getBookingRequest } from '@/state/booking';
import { useAppSelector } from '@/state/hooks';
import { ascending } from '../ascending';
import { DurationDial } from './DurationDial';
import { ChoiceCard, StepScreen } from './stepParts';
import { useDurationChoice } from './useDurationChoice';

export default function RiderBookingDuration(screen: ScreenProps<'BookDuration'>) {
  const { loading } = useAppSelector(getBookingRequest);
  const handleTrainingDurationSelect = useDurationChoice(screen);
  useFocusBlur(() => attribution.logEvent('booking flow 2nd step (Duration)'));

  if (loading) return <LoadingScreen size="large" />;
  return (
    <StepScreen>
      {ascending(screen.route.params.trainer.trainingDurations).map((minutes) => (
        <BookDurationCard key={minutes} minutes={minutes} onPress={() => handleTrainingDurationSelect(minutes)} />
      ))}
    </StepScreen>
  );
}

const BookDurationCard = ({ minutes, onPress }: { minutes: number; onPress(): void }) => (
  <ChoiceCard minHeight={90} onPress={onPress}>
    <View style={styles.length}>
      <DurationDial minutes={minutes} />
      <Text style={text.subtitle}>{`${minutes} ${t('Book.MIN')}`}</Text>
    </View>
  </ChoiceCard>
);

const styles = StyleSheet.create({
  length: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.large, paddingLeft: space.small },
});

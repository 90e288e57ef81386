import { ScrollView } from 'react-native';
import { ProfileError, useProfileError } from '../ProfileError';
import { trainerProfileStyles } from '../trainerProfileStyles';
import { Settings } from './Settings';

export default function TrainerProfileSettings() {
  const error = useProfileError();
  if (error) return <ProfileError text={error} />;
  return (
    <ScrollView contentContainerStyle={[trainerProfileStyles.scrollContent, trainerProfileStyles.cards]}>
      <Settings />
    </ScrollView>
  );
}

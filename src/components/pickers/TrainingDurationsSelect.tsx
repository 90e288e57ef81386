import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '@/core/i18n';
import { ListSelect } from './ListSelect';

type Props = {
  /** In minutes. */
  trainingDurations?: number[] | null;
  onChange(minutes: number[]): void;
  style?: StyleProp<ViewStyle>;
};

export const TrainingDurationsSelect = ({ trainingDurations, onChange, style }: Props) => {
  const navigation = useNavigation();
  return (
    <ListSelect
      label={t('Profile.TRAINING_DURATION_TYPES')}
      chosen={trainingDurations}
      style={style}
      onPress={() =>
        navigation.navigate('TrainingDurationsList', {
          trainingDurations: trainingDurations ?? [],
          onTrainingDurationsChange: onChange,
        })
      }
    />
  );
};

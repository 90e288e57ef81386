import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '@/core/i18n';
import { ListSelect } from './ListSelect';

type Props = {
  /** In minutes. */
  trainingDurations?: number[] | null;
  setFieldValue: (name: string, value: number[]) => unknown;
  style?: StyleProp<ViewStyle>;
};

export const TrainingDurationsSelect = ({ trainingDurations, setFieldValue, style }: Props) => {
  const navigation = useNavigation();
  return (
    <ListSelect
      label={t('Profile.TRAINING_DURATION_TYPES')}
      chosen={trainingDurations}
      style={style}
      onPress={() =>
        navigation.navigate('TrainingDurationsList', {
          trainingDurations: trainingDurations ?? [],
          onTrainingDurationsChange: (minutes) => setFieldValue('trainingDurations', minutes),
        })
      }
    />
  );
};

import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { answerAndClose } from '@/components/answerAndClose';
import { text } from '@/components/design';
import { Header } from '@/components/header/Header';
import { ValidationError } from '@/components/inputs/ValidationError';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { CheckRow } from './CheckRow';
import { useChosenNumbers } from './useChosenNumbers';

const durations = [15, 30, 45, 60, 90];

type Props = {
  navigation: { isFocused: () => boolean; goBack: () => void };
  route: {
    params: { trainingDurations?: readonly number[]; onTrainingDurationsChange: (minutes: number[]) => unknown };
  };
};

/** How long a trainer's sessions last. Going back by the header hands the choice over, which is never empty. */
export default function TrainingDurationsList({ navigation, route: { params } }: Props) {
  const { trainingDurations = [], onTrainingDurationsChange } = params;
  const { chosen, toggle, setChosen } = useChosenNumbers(trainingDurations);
  const close = () => {
    if (chosen.length === 0) setChosen([...trainingDurations]);
    else answerAndClose(navigation, () => onTrainingDurationsChange(chosen));
  };
  return (
    <View style={styles.screen}>
      <Header title={t('Profile.TRAINING_DURATIONS')} backArrow backText={t('Profile.SETTINGS')} onClose={close} />
      <ScrollView contentContainerStyle={styles.content}>
        {durations.map((minutes) => (
          <CheckRow
            key={minutes}
            height={52}
            label={`${minutes} min`}
            isChosen={chosen.includes(minutes)}
            onPress={() => toggle(minutes)}
          >
            <Text style={text.body}>{minutes} min</Text>
          </CheckRow>
        ))}
        {chosen.length === 0 && <ValidationError text={t('Profile.DURATIONS_REQUIRED')} style={styles.error} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingTop: 25 },
  error: { marginTop: 12, marginHorizontal: 16 },
});

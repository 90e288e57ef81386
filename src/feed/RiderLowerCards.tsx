import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { TrainingDiaryWeekView } from '@/training-diary/TrainingDiaryWeekView';
import { TrainerListLinks } from './TrainerListLinks';

/** The cards that take scrolling to be seen. Each keeps 16 free above itself and at its sides. */
export default function RiderLowerCards() {
  return (
    <>
      <View style={styles.week}>
        <TrainingDiaryWeekView />
      </View>

      {/* favourite trainers */}
      <TrainerListLinks />

      {/* invitation */}

      {/* suggested trainers, suggested disciplines */}

      {/* recorded lessons */}

      {/* webinars */}
    </>
  );
}

const styles = StyleSheet.create({
  week: { marginTop: space.large, marginHorizontal: space.large },
});

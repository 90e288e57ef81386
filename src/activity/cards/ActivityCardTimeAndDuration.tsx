import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import { t } from '@/core/i18n';
import { cardText } from '../cardText';

export const ActivityCardTimeAndDuration = ({ time, duration }: { time: string; duration: number }) => (
  <View style={styles.columns}>
    <View>
      <Text style={cardText.label}>{t('Activity.TIME')}:</Text>
      <Text style={cardText.label}>{t('Activity.DURATION')}:</Text>
    </View>
    <View>
      <Text style={cardText.value}>{time}</Text>
      <Text style={cardText.value}>{`${duration} min`}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row', gap: space.small },
});

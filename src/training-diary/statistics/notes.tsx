import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons';
import { OverallRating } from '@/core/api';
import { t } from '@/core/i18n';
import { ratingFaces } from '../ratingFaces';

export const NotEnoughData = () => (
  <View style={styles.note}>
    <Icon path={ratingFaces[OverallRating.BAD]} size={40} style={styles.face} />
    <Text style={styles.noteText}>{t('TrainingDiary.NO_DETAILED_INFO')}</Text>
  </View>
);

const styles = StyleSheet.create({
  note: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.medium, padding: space.xxLarge },
  face: { color: 'rgba(36, 45, 48, 0.6)' },
  noteText: { ...text.body, color: '#555555', textAlign: 'center' },
});

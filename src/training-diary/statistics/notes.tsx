import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons';
import { OverallRating } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { ratingFaces } from '../ratingFaces';

export const NotEnoughData = () => (
  <View style={styles.note}>
    <Icon path={ratingFaces[OverallRating.BAD]} size={40} style={styles.face} />
    <Text style={styles.noteText}>{t('TrainingDiary.NO_DETAILED_INFO')}</Text>
  </View>
);

export const ServerError = ({ style }: { style?: StyleProp<TextStyle> }) => (
  <Text accessibilityRole="alert" style={[styles.error, style]}>
    {t('General.SERVER_ERROR')}
  </Text>
);

const styles = StyleSheet.create({
  note: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.medium, padding: space.xxLarge },
  face: { opacity: 0.6 },
  noteText: { ...text.body, color: '#555555', textAlign: 'center' },
  error: { ...text.title, color: colors.red, textAlign: 'center' },
});

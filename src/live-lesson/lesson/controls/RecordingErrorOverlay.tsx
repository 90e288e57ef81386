import { StyleSheet, Text, View } from 'react-native';
import { radius, space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { TrainingImages } from '../../TrainingImages';

export const RecordingErrorOverlay = () => (
  <View style={styles.overlay}>
    <View accessible accessibilityRole="alert" style={styles.block}>
      <Icon path={TrainingImages.warning} size={48} color={colors.white60} />
      <Text style={[text.subtitle, styles.words]}>{t('Recording.ERROR_TITLE')}</Text>
      <Text style={[text.body, styles.words]}>{t('Recording.ERROR_DESCRIPTION')}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  block: {
    maxWidth: 280,
    alignItems: 'center',
    gap: space.xSmall,
    padding: space.large,
    borderRadius: radius.card,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  words: { color: colors.white60, textAlign: 'center' },
});

import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { TrainingImages } from '../TrainingImages';
import { lessonStyles } from './lessonLook';

export const Pause = ({ onContinue, onFinish }: { onContinue(): void; onFinish(): void }) => (
  <View style={lessonStyles.veil}>
    <Text accessibilityRole="header" style={lessonStyles.headline}>
      {t('Training.TRAINING_IS_PAUSED')}
    </Text>
    <View style={styles.choices}>
      <Choice image={TrainingImages.playImage} label={t('Training.CONTINUE_TRAINING')} onPress={onContinue} />
      <Choice image={TrainingImages.cancelImage} label={t('Training.FINISH_TRAINING')} onPress={onFinish} />
    </View>
  </View>
);

const Choice = ({ image, label, onPress }: { image: string; label: string; onPress(): void }) => (
  <Touchable onPress={onPress} style={styles.choice}>
    <Icon path={image} size={72} color={colors.white} />
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', gap: space.small },
  choice: { width: 140, alignItems: 'center', gap: space.small },
  label: { ...text.body, color: colors.white, textAlign: 'center' },
});

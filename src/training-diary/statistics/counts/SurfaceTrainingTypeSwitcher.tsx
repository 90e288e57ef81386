import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SlidingSwitch } from '@/components/buttons';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { type GroupType, SURFACE, TRAINING_TYPE } from '../groupTypes';

type Props = { value: GroupType; onValueChange: (value: GroupType) => void; style?: StyleProp<ViewStyle> };

export const SurfaceTrainingTypeSwitcher = ({ value, onValueChange, style }: Props) => (
  <SlidingSwitch<GroupType>
    options={[
      { value: TRAINING_TYPE, label: t('TrainingDiary.TRAINING_TYPE') },
      { value: SURFACE, label: t('TrainingDiary.SURFACE') },
    ]}
    value={value}
    onPress={(pressed) => pressed !== value && onValueChange(pressed)}
    style={[styles.track, style]}
    labelStyle={styles.label}
  />
);

const styles = StyleSheet.create({
  track: { height: 44, padding: 4, backgroundColor: colors.softGreen },
  label: { color: colors.deepGreen, textTransform: 'uppercase' },
});

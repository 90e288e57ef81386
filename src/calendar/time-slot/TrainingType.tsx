import { mdiMoviePlay, mdiVideo } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, text } from '@/components/design';
import { riddenHorse } from '@/components/icons/horsePaths';
import { Icon } from '@/components/icons/Icon';
import type { ActivityType } from '@/core/api';
import { colors, font } from '@/core/theme';
import { trainingTypeColors } from '@/core/trainingTypeColors';
import { getTrainingTypeNameOrRaw } from '@/state/activities';

const images: Partial<Record<ActivityType, string>> = {
  traditional_training: riddenHorse,
  training: mdiVideo,
  feedback: mdiMoviePlay,
};

type Props = { type: ActivityType; selected?: boolean; disabled?: boolean; onPress?(wasSelected: boolean): void };

/** The chip of a training type; without `onPress` it only shows. */
export const TrainingType = ({ type, selected = true, disabled = false, onPress }: Props) => {
  const color = trainingTypeColors[type] ?? colors.steelGray;
  const image = images[type];
  const chip = (
    <View style={[styles.chip, selected && { borderColor: color, backgroundColor: color }]}>
      {selected && image && <Icon path={image} size={20} color={colors.white} />}
      <Text style={[styles.name, selected && styles.selectedName]}>{getTrainingTypeNameOrRaw(type)}</Text>
    </View>
  );
  if (!onPress) return chip;
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={selected}
      disabled={disabled}
      hitSlop={6}
      onPress={() => onPress(selected)}
      style={disabled && styles.disabled}
    >
      {chip}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  chip: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: space.medium,
    borderWidth: 1,
    borderColor: colors.silver60,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
  },
  name: { ...text.label, fontFamily: font.BOLD },
  selectedName: { color: colors.white },
  disabled: { opacity: 0.4 },
});

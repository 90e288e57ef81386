import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { LabelText } from '@/components/inputs';
import type { SurfaceType } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { trackEventForm } from '../trackEventForm';

type Props = {
  /** In the order in which they were chosen. */
  value: readonly number[];
  onValueChange(ids: number[]): void;
  surfaceTypes: readonly SurfaceType[];
  isLoggedEvent: boolean;
};

export const SurfaceTypeSelect = ({ value, onValueChange, surfaceTypes, isLoggedEvent }: Props) => {
  const toggle = (id: number, isChosen: boolean) => {
    trackEventForm(isLoggedEvent, isChosen ? 'add_surface_deselect_click' : 'add_surface_select_click');
    onValueChange(isChosen ? value.filter((chosen) => chosen !== id) : [...value, id]);
  };
  return (
    <View style={styles.field}>
      <LabelText text={t('TrainingDiary.SURFACE')} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.toScreenEdges}
        contentContainerStyle={styles.chips}
      >
        {surfaceTypes.map(({ id, name }) => {
          const isChosen = value.includes(id);
          return (
            <Touchable
              key={id}
              accessibilityRole="checkbox"
              aria-checked={isChosen}
              onPress={() => toggle(id, isChosen)}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              <Text style={[styles.name, isChosen && styles.chosenName]}>{name}</Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  field: { gap: space.small },
  toScreenEdges: { marginHorizontal: -space.large },
  chips: { gap: space.small, paddingHorizontal: space.large },
  chip: {
    minHeight: TOUCH_SIZE,
    justifyContent: 'center',
    paddingHorizontal: space.large,
    borderWidth: 1,
    borderColor: colors.silver,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.tovanikGreen, backgroundColor: colors.tovanikGreen },
  name: { ...text.body, fontFamily: font.BOLD, color: colors.black, textTransform: 'capitalize' },
  chosenName: { color: colors.white },
});

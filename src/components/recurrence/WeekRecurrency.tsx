import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space } from '@/components/design';
import type { DayOfWeek } from '@/core/api';
import { dayOfWeekDictionary } from '@/core/calendarConstants';
import { upperFirstLetter } from '@/core/format';
import { colors, font } from '@/core/theme';
import { dragAreaStyle } from '@/platform/drag-area';
import { useDraggableSelect } from './useDraggableSelect';

/** From Monday to Sunday. */
export const allDaysOfWeek = Object.keys(dayOfWeekDictionary) as DayOfWeek[];

const mapDaysOfWeekToSelected = (days: readonly string[]) => allDaysOfWeek.map((day) => days.includes(day));

const mapSelectedToDaysOfWeek = (selected: readonly boolean[]) => allDaysOfWeek.filter((_, index) => selected[index]);

type Props = {
  enabled: boolean;
  dayWeekArray: readonly string[];
  setDayWeekArrayState(days: DayOfWeek[]): void;
};

export const WeekRecurrency = ({ enabled, dayWeekArray, setDayWeekArrayState }: Props) => {
  const selected = mapDaysOfWeekToSelected(dayWeekArray);
  const onSelectedChange = (changed: boolean[]) => {
    if (enabled) setDayWeekArrayState(mapSelectedToDaysOfWeek(changed));
  };
  const { itemsProps } = useDraggableSelect({ selected, onSelectedChange });
  const toggle = (index: number) =>
    onSelectedChange(selected.map((isSelected, position) => (position === index ? !isSelected : isSelected)));

  return (
    <View style={styles.row}>
      {allDaysOfWeek.map((day, index) => {
        const date = dayjs().day(dayOfWeekDictionary[day]);
        const isChosen = enabled && selected[index] === true;
        return (
          <View key={day} {...itemsProps[index]} style={[styles.place, dragAreaStyle]}>
            {/* Pressed by keyboards and screen readers only: a finger belongs to the drag around it. */}
            <Touchable
              accessibilityRole="checkbox"
              accessibilityLabel={upperFirstLetter(date.format('dddd'))}
              aria-checked={isChosen}
              disabled={!enabled}
              onPress={() => toggle(index)}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              <Text style={[styles.name, isChosen && styles.chosenName]}>{upperFirstLetter(date.format('ddd'))}</Text>
            </Touchable>
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.xSmall },
  place: { flex: 1, aspectRatio: 1 },
  chip: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: colors.lightPaleGray,
    pointerEvents: 'none',
  },
  chosen: { backgroundColor: colors.tovanikGreen },
  name: { fontFamily: font.BOLD, fontSize: font.small, color: colors.steelGray },
  chosenName: { color: colors.white },
});

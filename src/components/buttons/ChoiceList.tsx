import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TOUCH_SIZE } from '@/components/design';
import { colors, font } from '@/core/theme';
import { Touchable } from './Touchable';

type PickerItem<Id extends string | number = string | number> = { id: Id; name: string };

type Selection<Item extends PickerItem> = readonly Pick<Item, 'id'>[];

type ChoiceListProps<Item extends PickerItem> = {
  data: readonly Item[];
  multiselect?: boolean;
  /** Read only when the list is first shown. What the list doesn't offer stays selected unseen. */
  preselectedItems?: Selection<Item>;
  /** Told the preselection too, right after the list is shown. */
  onSelectionChange?: (selection: Selection<Item>) => void;
};

export const ChoiceList = <Item extends PickerItem>({
  data,
  multiselect = false,
  preselectedItems = [],
  onSelectionChange,
}: ChoiceListProps<Item>) => {
  const [selection, setSelection] = useState<Selection<Item>>(preselectedItems);
  const report = useEffectEvent((reported: Selection<Item>) => onSelectionChange?.(reported));
  useEffect(() => report(selection), [selection]);

  const press = (item: Item) =>
    setSelection((current) => {
      if (!multiselect) return [item];
      const others = current.filter(({ id }) => id !== item.id);
      return others.length < current.length ? others : [...current, item];
    });

  return (
    <View style={styles.list} accessibilityRole={multiselect ? undefined : 'radiogroup'}>
      {data.map((item) => (
        <Choice
          key={item.id}
          name={item.name}
          selected={selection.some(({ id }) => id === item.id)}
          role={multiselect ? 'checkbox' : 'radio'}
          onPress={() => press(item)}
        />
      ))}
    </View>
  );
};

type ChoiceProps = { name: string; selected: boolean; role: 'checkbox' | 'radio'; onPress: () => void };

const Choice = ({ name, selected, role, onPress }: ChoiceProps) => (
  <Touchable accessibilityRole={role} aria-checked={selected} onPress={onPress} style={styles.slot}>
    <View style={[styles.pill, selected && styles.selectedPill]}>
      <Text style={[styles.name, selected && styles.selectedName]}>{name}</Text>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  list: { width: '100%', flexDirection: 'row', flexWrap: 'wrap' },
  slot: { minWidth: '50%', maxWidth: '100%', minHeight: TOUCH_SIZE, justifyContent: 'center', paddingHorizontal: 6 },
  pill: {
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#C3C3C3',
    borderRadius: 20,
  },
  selectedPill: { borderColor: colors.tovanikGreen, backgroundColor: colors.tovanikGreen },
  name: { fontFamily: font.BOLD, fontSize: 13, color: colors.richBlack, textAlign: 'center' },
  selectedName: { color: colors.white },
});

import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import { colors } from '@/core/theme';
import type { ListEntry } from './listSections';

type Props<Entry extends ListEntry> = {
  entry: Entry;
  isSelected: boolean;
  hasIcon: boolean;
  onPress: (entry: Entry) => void;
};

const Row = <Entry extends ListEntry>({ entry, isSelected, hasIcon, onPress }: Props<Entry>) => (
  <Touchable accessibilityRole="radio" aria-checked={isSelected} onPress={() => onPress(entry)} style={styles.row}>
    {hasIcon &&
      (entry.iconUrl ? (
        <ColorfulSvg.Uri uri={entry.iconUrl} style={styles.icon} />
      ) : (
        <ColorfulSvg.HorseBackRiding style={styles.icon} />
      ))}
    <Text numberOfLines={2} style={styles.name}>
      {entry.name}
    </Text>
    {isSelected && (
      <View style={styles.mark}>
        <ColorfulSvg.Checkmark style={styles.checkmark} />
      </View>
    )}
  </Touchable>
);

export const EntryRow = memo(Row) as typeof Row;

const styles = StyleSheet.create({
  row: {
    height: TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    borderBottomWidth: 1,
    borderBottomColor: colors.tovanikGreen,
  },
  icon: { width: 22, height: 22, color: colors.deepGreen },
  name: { ...text.body, flex: 1, lineHeight: 18 },
  mark: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: colors.tovanikGreen,
  },
  checkmark: { width: 18, height: 18, color: colors.white },
});

import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { colors } from '@/core/theme';

type Props = { labelText: string; selected: boolean; onSelected: () => void; style?: StyleProp<ViewStyle> };

export const FilledRadioButton = ({ labelText, selected, onSelected, style }: Props) => (
  <Touchable accessibilityRole="radio" aria-checked={selected} onPress={onSelected} style={[styles.row, style]}>
    <View style={[styles.mark, selected && styles.filled]}>
      {selected && <ColorfulSvg.Checkmark style={styles.check} />}
    </View>
    <Text style={styles.label}>{labelText}</Text>
  </Touchable>
);

const MARK_SIZE = 22;
/** How far from the left the label begins. */
export const MARK_WIDTH = MARK_SIZE + space.medium;

const styles = StyleSheet.create({
  row: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center', gap: space.medium },
  mark: {
    width: MARK_SIZE,
    height: MARK_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colors.tovanikGreen,
    borderRadius: 11,
  },
  filled: { backgroundColor: colors.tovanikGreen },
  check: { width: 14, height: 14, color: colors.white },
  label: { ...text.body, flexShrink: 1 },
});

import { mdiCheck } from '@mdi/js';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { colors, font } from '@/core/theme';

type ActionSheetItemProps = { text: string; onPress?: () => void; children?: ReactNode };

export const ActionSheetItem = ({ text, onPress, children }: ActionSheetItemProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Text style={styles.text}>{text}</Text>
    {children}
  </Touchable>
);

type ActionSheetCheckmarkItemProps = Omit<ActionSheetItemProps, 'children'> & { checked?: boolean };

export const ActionSheetCheckmarkItem = ({ text, onPress, checked = false }: ActionSheetCheckmarkItemProps) => (
  <Touchable onPress={onPress} accessibilityRole="radio" aria-checked={checked} style={styles.row}>
    <Text style={[styles.text, checked && styles.checkedText]}>{text}</Text>
    {checked && (
      <View style={styles.mark}>
        <Icon path={mdiCheck} size={22} color={colors.tovanikGreen} />
      </View>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: colors.lightPaleGray },
  text: {
    paddingTop: 17,
    paddingBottom: 8,
    paddingHorizontal: 36,
    fontFamily: font.REGULAR,
    fontSize: font.xNormal,
    lineHeight: 21,
    color: colors.slateGray,
    textAlign: 'center',
  },
  checkedText: { color: colors.richBlack },
  // Level with the text, which stands below the row's middle.
  mark: { position: 'absolute', top: 9, right: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
});

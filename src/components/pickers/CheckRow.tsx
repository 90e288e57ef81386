import { mdiCheck } from '@mdi/js';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { colors } from '@/core/theme';

type Props = { label: string; isChosen: boolean; height: number; onPress: () => void; children: ReactNode };

export const CheckRow = ({ label, isChosen, height, onPress, children }: Props) => (
  <Touchable
    accessibilityRole="checkbox"
    aria-checked={isChosen}
    accessibilityLabel={label}
    onPress={onPress}
    style={[styles.row, { minHeight: height }]}
  >
    <View style={styles.content}>{children}</View>
    {isChosen && <Icon path={mdiCheck} size={20} color={colors.tovanikGreen} />}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.mintGreen,
  },
  content: { flex: 1 },
});

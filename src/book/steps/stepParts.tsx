import { mdiChevronRight } from '@mdi/js';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { shadow, space } from '@/components/design';
import { Icon } from '@/components/icons';
import { colors } from '@/core/theme';

export const StepScreen = ({ children }: PropsWithChildren) => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    {children}
  </ScrollView>
);

type CardProps = PropsWithChildren<{ minHeight: number; onPress(): void }>;

export const ChoiceCard = ({ minHeight, onPress, children }: CardProps) => (
  <Touchable onPress={onPress} style={[styles.card, { minHeight }]}>
    {children}
    <Icon path={mdiChevronRight} color={colors.slateGray} />
  </Touchable>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.mintGreen },
  content: { gap: 10, paddingHorizontal: space.large, paddingVertical: space.xxLarge },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    padding: 9,
    borderRadius: 12,
    backgroundColor: colors.white,
    ...shadow.card,
  },
});

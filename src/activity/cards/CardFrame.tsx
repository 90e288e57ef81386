import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { Card } from '@/components/layout/Card';

export const CardFrame = ({ children }: { children: ReactNode }) => <Card style={styles.card}>{children}</Card>;

const styles = StyleSheet.create({
  card: { gap: space.medium, paddingVertical: space.large, paddingHorizontal: space.large },
});

export const cardLayout = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.medium },
  rest: { flex: 1 },
  /** The stickers reach out to the card's edge. */
  stickers: { alignSelf: 'flex-start', marginLeft: -space.small, marginRight: -space.large },
});

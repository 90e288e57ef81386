import { StyleSheet } from 'react-native';
import { radius } from '@/components/design';
import { AiPowered, BlurViewPolyfill } from '@/components/marnfeld';
import { colors } from '@/core/theme';

/** The badge as it stands over a video. */
export const AiPoweredPill = ({ color = colors.white }: { color?: string }) => (
  <BlurViewPolyfill blurType="light" style={styles.pill}>
    <AiPowered textStyle={{ color }} iconStyle={{ color }} />
  </BlurViewPolyfill>
);

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 10, paddingVertical: 6, borderRadius: radius.pill, overflow: 'hidden' },
});

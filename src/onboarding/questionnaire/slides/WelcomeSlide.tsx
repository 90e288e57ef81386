import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { tovanikAppCircleIcon as AppIcon, ColorfulSvg } from '@/components/icons';
import { colors } from '@/core/theme';
import { HorseyLifeTitle } from '../HorseyLifeTitle';

const SIZE = 160;

export const WelcomeSlide = () => (
  <View style={styles.slide}>
    <View style={styles.above} />
    <View>
      <AppIcon width={SIZE} height={SIZE} />
      <ColorfulSvg.Scribbles.ShineBottomLeftStraight style={styles.shine} />
    </View>
    <HorseyLifeTitle />
    <View style={styles.below} />
  </View>
);

const styles = StyleSheet.create({
  slide: { flex: 1, alignItems: 'center', gap: space.xLarge },
  above: { flex: 1 },
  below: { flex: 2 },
  shine: {
    position: 'absolute',
    left: -34,
    top: -22,
    width: 48,
    height: 48,
    color: colors.warmYellow,
    transform: [{ rotate: '90deg' }],
  },
});

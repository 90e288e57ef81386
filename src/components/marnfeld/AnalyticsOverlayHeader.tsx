/*
 * Spreads the analytics title and the "AI Powered" badge to the two ends of a row. The app's logo
 * stands before the title only if the caller asks for it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { radius, space } from '@/components/design';
import { tovanikAppRoundedSquareIcon as AppLogo } from '@/components/icons';
import { AiPowered } from './AiPowered';
import { AnalyticsTitle } from './AnalyticsTitle';

type Props = { style?: StyleProp<ViewStyle>; showTovanikIcon?: boolean };

export const AnalyticsOverlayHeader = ({ style, showTovanikIcon = false }: Props) => (
  <View style={[styles.header, style]}>
    <View style={styles.title}>
      {showTovanikIcon && <AppLogo width={30} height={30} />}
      <AnalyticsTitle />
    </View>
    <View style={styles.badge}>
      <AiPowered />
    </View>
  </View>
);

/**
 * `AiPowered` draws in white, so the badge has to bring the dark ground that makes it readable. At
 * an opacity of 0.75 a little of what lies behind still shows through.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.small },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: radius.pill,
    backgroundColor: 'rgba(36, 45, 48, 0.75)',
  },
});

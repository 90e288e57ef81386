import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SlidingSwitch } from '@/components/buttons/SlidingSwitch';
import { useImmediateFeedbackState } from '@/components/hooks/useImmediateFeedbackState';
import type { Orientation } from '@/core/api/records/metrics';
import { colors } from '@/core/theme';
import { getSideLabel, orientations } from '../../riderMetrics';

type Props = {
  orientation: Orientation;
  onOrientationChange: (orientation: Orientation) => void;
  style?: StyleProp<ViewStyle>;
};

export const OrientationSwitchSelector = ({ orientation, onOrientationChange, style }: Props) => {
  const [shown, choose] = useImmediateFeedbackState(orientation, onOrientationChange);
  return (
    <SlidingSwitch
      isDark
      options={orientations.map((value) => ({ value, label: getSideLabel(value) }))}
      value={shown}
      onPress={choose}
      style={[styles.track, style]}
      labelStyle={styles.label}
    />
  );
};

const styles = StyleSheet.create({
  track: { height: 42, padding: 3, backgroundColor: colors.white },
  label: { color: colors.richBlack },
});

import { StyleSheet } from 'react-native';
import { SlidingSwitch, type SlidingSwitchProps } from '@/components/buttons/SlidingSwitch';
import { colors } from '@/core/theme';

type Props<Value> = Pick<SlidingSwitchProps<Value>, 'options' | 'value' | 'onPress' | 'style'>;

/** The switch on the grey cards of the analyses. What it switches is drawn after the press has been handled. */
export const AnalysisSwitch = <Value,>({ onPress, style, ...choice }: Props<Value>) => (
  <SlidingSwitch
    {...choice}
    isDark
    onPress={(value) => setTimeout(() => onPress(value))}
    style={[styles.track, style]}
    labelStyle={styles.label}
  />
);

const styles = StyleSheet.create({
  track: { height: 42, padding: 2, backgroundColor: colors.white },
  label: { color: colors.richBlack },
});

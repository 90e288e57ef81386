import { colors } from '@/core/theme';
import { SystemSwitch } from '@/platform/switch';

type Props = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  accessibilityLabel: string;
  disabled?: boolean;
};

const trackColor = { false: colors.silver, true: colors.tovanikGreen };

export const Switch = (props: Props) => <SystemSwitch {...props} trackColor={trackColor} thumbColor={colors.white} />;

import type { StyleProp, ViewStyle } from 'react-native';
import { AnalysisSwitch } from '@/components/marnfeld/AnalysisSwitch';
import type { Orientation } from '@/core/api/records/metrics';
import { getSideLabel, orientations } from '../../riderMetrics';

type Props = {
  orientation: Orientation;
  onOrientationChange: (orientation: Orientation) => void;
  style?: StyleProp<ViewStyle>;
};

export const OrientationSwitchSelector = ({ orientation, onOrientationChange, style }: Props) => (
  <AnalysisSwitch
    options={orientations.map((value) => ({ value, label: getSideLabel(value) }))}
    value={orientation}
    onPress={onOrientationChange}
    style={style}
  />
);

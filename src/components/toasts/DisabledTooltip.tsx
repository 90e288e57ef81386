import { View } from 'react-native';
import { Bubble, type BubbleProps, bubbleStyles } from './Bubble';

export type DisabledTooltipProps = BubbleProps;

export const DisabledTooltip = ({ styleContainer, ...bubble }: DisabledTooltipProps) => (
  <View style={[bubbleStyles.column, styleContainer]}>
    <Bubble {...bubble} />
  </View>
);

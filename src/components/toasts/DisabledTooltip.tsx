import { View } from 'react-native';
import { Bubble, type BubbleProps, bubbleStyles } from './Bubble';

export const DisabledTooltip = ({ styleContainer, ...bubble }: BubbleProps) => (
  <View style={[bubbleStyles.column, styleContainer]}>
    <Bubble {...bubble} />
  </View>
);

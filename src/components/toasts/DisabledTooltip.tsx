import { View } from 'react-native';
import { Bubble, type BubbleProps, bubbleStyles } from './Bubble';

type Props = BubbleProps;

export const DisabledTooltip = ({ styleContainer, ...bubble }: Props) => (
  <View style={[bubbleStyles.column, styleContainer]}>
    <Bubble {...bubble} />
  </View>
);

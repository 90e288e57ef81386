import { mdiLoading } from '@mdi/js';
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { hasNativeDriver } from '@/platform/animation';

const TURN_DURATION = 1600;

type Props = { style?: StyleProp<ViewStyle>; iconStyle?: StyleProp<TextStyle>; size?: number };

export const AnimatedSpinnerIcon = ({ style, iconStyle, size = 20 }: Props) => {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN_DURATION,
        easing: Easing.linear,
        useNativeDriver: hasNativeDriver,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={[{ width: size, height: size }, style, { transform: [{ rotate }] }]}>
      <Icon path={mdiLoading} size={size} style={iconStyle} />
    </Animated.View>
  );
};

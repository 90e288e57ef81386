import { mdiChevronRight } from '@mdi/js';
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { hasNativeDriver } from '@/platform/animation';

type Props = { isCollapsed: boolean; size?: number; style?: StyleProp<ViewStyle>; iconStyle?: StyleProp<TextStyle> };

/** Points right, and turns down while its row is open. */
export const AnimatedCollapsedArrow = ({ isCollapsed, size = 18, style, iconStyle }: Props) => {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = Animated.spring(turn, { toValue: isCollapsed ? 0 : 1, useNativeDriver: hasNativeDriver });
    turning.start();
    return () => turning.stop();
  }, [turn, isCollapsed]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] });
  return (
    <Animated.View style={[style, { transform: [{ rotate }] }]}>
      <Icon path={mdiChevronRight} size={size} style={iconStyle} />
    </Animated.View>
  );
};

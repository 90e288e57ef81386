import { Animated, TouchableOpacity } from 'react-native';

export const AnimatedTouchableOpacity = Animated.createAnimatedComponent(TouchableOpacity);

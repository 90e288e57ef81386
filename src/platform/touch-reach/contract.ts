import type { TouchableOpacityProps } from 'react-native';

export type TouchReachProps = { hitSlop: TouchableOpacityProps['hitSlop'] };

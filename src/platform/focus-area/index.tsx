import { View } from 'react-native';
import type { FocusAreaProps } from './contract';

/** A field and what belongs to it. On a phone only fields have the focus. */
export const FocusArea = ({ onLeave, ...rest }: FocusAreaProps) => <View {...rest} onBlur={onLeave} />;

import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { BlurhashVideo } from '@/components/images/BlurhashVideo';
import type { ToolMedium } from '../AnalysisToolMedia';

type Props = { clip: ToolMedium; isPaused?: boolean; style?: StyleProp<ViewStyle> };

/** Fills its parent, and rests while its screen is covered. A dialog lies in no screen. */
export const ToolClip = (props: Props) =>
  useContext(NavigationContext) ? <WhileFocused {...props} /> : <Loop {...props} />;

const WhileFocused = ({ isPaused, ...props }: Props) => <Loop {...props} isPaused={!useIsFocused() || isPaused} />;

const Loop = ({ clip, isPaused, style }: Props) => (
  <BlurhashVideo
    source={clip.URL}
    blurhash={clip.BLURHASH}
    muted
    repeat
    paused={isPaused}
    resizeMode="cover"
    style={[styles.clip, style]}
  />
);

const styles = StyleSheet.create({ clip: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' } });

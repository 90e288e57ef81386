import { StyleSheet, useWindowDimensions } from 'react-native';
import { space, text } from '@/components/design';
import { colors } from '@/core/theme';
import { isOrientationPortrait } from '@/state/live-lesson';

/** The thickness of the bar of controls. */
export const CONTROL_SIZE = 100;

/** Under white labels and icons: an arena's sand is nearly as light as they are. */
export const GROUND = 'rgba(0,0,0,0.6)';

export const useIsPortrait = () => isOrientationPortrait(useWindowDimensions());

export const lessonStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  fill: { flex: 1 },
  unseen: { width: 0, height: 0 },
  /** Over the whole screen; only what it holds can be pressed. */
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xLarge,
    padding: space.large,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  headline: { ...text.title, color: colors.white, textAlign: 'center' },
});

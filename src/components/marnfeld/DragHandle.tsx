/*
 * Draws the short bar at the top of a sheet, which stands out more while the sheet is dragged.
 */
import { Animated, StyleSheet } from 'react-native';
import { colors } from '@/core/theme';
import { useSheet } from './sheetContext';

export const DragHandle = () => {
  const { handleHighlight } = useSheet();
  // Halfway through the highlight, at 0.5, the opacity is 0.7. It follows the animated value
  // without a new render.
  const opacity = handleHighlight.interpolate({ inputRange: [0, 1], outputRange: [0.4, 1] });
  return <Animated.View style={[styles.handle, { opacity }]} />;
};

const styles = StyleSheet.create({
  handle: {
    width: 40,
    height: 5,
    alignSelf: 'center',
    marginVertical: 10,
    borderRadius: 3,
    backgroundColor: colors.steelGray,
  },
});

import { View, type ViewProps } from 'react-native';
import { dragAreaStyle } from '@/platform/drag-area';
import { useSheet } from './sheetContext';

/** The part of a `FullScreenOverlay` that the sheet is dragged by. */
export const DraggableHeader = ({ style, ...rest }: ViewProps) => {
  const { panHandlers } = useSheet();
  return <View {...rest} {...panHandlers} style={[dragAreaStyle, style]} collapsable={false} />;
};

import type { ComponentType } from 'react';
import type { ScrollViewProps } from 'react-native';

const PackageView: ComponentType<ScrollViewProps> =
  require('react-native-web/dist/exports/ScrollView/ScrollViewBase').default;

/**
 * The end of a scroll is reported late. A list that is hidden by then seems to stand at its beginning, and would lack
 * the rows to which the person comes back.
 */
export default function ScrollViewBase({ onScroll, ...props }: ScrollViewProps) {
  return (
    <PackageView
      {...props}
      onScroll={(event) => {
        if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
      }}
    />
  );
}

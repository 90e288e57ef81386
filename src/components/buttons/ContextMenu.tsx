import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Collapsible } from '@/components/collapsible/Collapsible';
import { TOUCH_SIZE } from '@/components/design';
import { colors } from '@/core/theme';
import { Touchable } from './Touchable';

type Props<Item> = {
  visible: boolean;
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  keyExtractor: (item: Item) => string;
  /** The menu doesn't hide by itself. */
  onItemPress: (item: Item) => void;
  style?: StyleProp<ViewStyle>;
};

export const ContextMenu = <Item,>({ visible, data, renderItem, keyExtractor, onItemPress, style }: Props<Item>) => (
  <View style={[styles.menu, visible && styles.open, style]} accessibilityRole="menu">
    <Collapsible collapsed={!visible}>
      {data.map((item, index) => (
        <Touchable
          key={keyExtractor(item)}
          accessibilityRole="menuitem"
          onPress={() => onItemPress(item)}
          style={styles.item}
        >
          {renderItem(item, index)}
        </Touchable>
      ))}
    </Collapsible>
  </View>
);

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    zIndex: 10,
    borderLeftWidth: 10,
    borderLeftColor: colors.deepGreen,
    backgroundColor: '#fafafa',
  },
  open: { boxShadow: '3px 3px 8px rgba(0, 0, 0, 0.3)' },
  item: { minHeight: TOUCH_SIZE, justifyContent: 'center' },
});

import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { TOUCH_SIZE } from '@/components/design';
import { colors, font } from '@/core/theme';
import { tabStop } from '@/platform/key-grid';
import type { Choice } from './choice';

type Props<Item extends Choice> = {
  value?: Item | null;
  items: readonly Item[];
  onChoose: (id: Item['id'] | undefined) => void;
};

export const PickerList = <Item extends Choice>({ value, items, onChoose }: Props<Item>) => {
  const list = useRef<ScrollView>(null);
  const height = useRef(0);
  const tops = useRef(new Map<Choice['id'], number>());
  const highlighted = value?.id ? value.id : items[0]?.id;
  // The value may be none of the items.
  const tabStopId = items.some(({ id }) => id === highlighted) ? highlighted : items[0]?.id;

  const scrollToMiddle = (id: Choice['id'] | undefined, animated: boolean) => {
    const top = tops.current.get(id ?? null);
    if (top !== undefined) list.current?.scrollTo({ y: Math.max(0, top - height.current / 2), animated });
  };

  const chooseFirst = useEffectEvent(() => {
    if (!value) onChoose(items[0]?.id);
  });
  useEffect(() => chooseFirst(), []);

  return (
    <ScrollView
      ref={list}
      accessibilityRole="radiogroup"
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
        scrollToMiddle(highlighted, false);
      }}
      contentContainerStyle={styles.content}
    >
      {items.map(({ id, name }) => {
        const isHighlighted = id === highlighted;
        return (
          <Touchable
            key={JSON.stringify(id)}
            {...tabStop(id === tabStopId)}
            accessibilityRole="radio"
            aria-checked={isHighlighted}
            // A phone tells this after the list's own layout, a browser before.
            onLayout={({ nativeEvent }) => {
              tops.current.set(id, nativeEvent.layout.y);
              if (isHighlighted) scrollToMiddle(id, false);
            }}
            onPress={() => {
              onChoose(id);
              scrollToMiddle(id, true);
            }}
            style={[styles.item, isHighlighted && styles.highlighted]}
          >
            <Text style={[styles.name, isHighlighted && styles.highlightedName]}>{name}</Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center' },
  item: {
    minHeight: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 4,
  },
  highlighted: { backgroundColor: colors.whiteSmoke },
  name: { fontFamily: font.REGULAR, fontSize: font.normal, color: colors.slateGray, textAlign: 'center' },
  highlightedName: { fontFamily: font.BOLD, color: colors.richBlack },
});

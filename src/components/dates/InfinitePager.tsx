import {
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { scrollDisabledByPanResponder } from '@/components/hooks/scrollLock';
import { hasNativeDriver } from '@/platform/animation';
import { sidewaysDragStyle } from '@/platform/drag-area';
import { outOfReach } from '@/platform/key-grid';
import { usePagerDrag } from './usePagerDrag';

export type InfinitePagerHandle = { scrollToItem(item: number): void; getCurrentItem(): number };

type Props = {
  ref?: Ref<InfinitePagerHandle>;
  /** Read once. */
  initialItem: number;
  itemWidth: number;
  minItem?: number;
  renderItem(item: number): ReactNode;
  onItemChange(item: number): void;
};

const TURN_DISTANCE = 50;
/** Longer than a page moves. */
const REST = 500;

/** A slot keeps its view when it gets another item. */
type Slot = { position: number; item: number };

const withItems = (slots: Slot[], wanted: number[]): Slot[] => {
  const item = wanted.find((candidate) => !slots.some((slot) => slot.item === candidate));
  if (item === undefined) return slots;
  const free = slots.find((slot) => !wanted.includes(slot.item));
  if (!free) return withItems([...slots, { position: slots.length, item }], wanted);
  return withItems(
    slots.map((slot) => (slot === free ? { ...slot, item } : slot)),
    wanted,
  );
};

/** One item at a time of a row without end, dragged sideways. */
export const InfinitePager = ({
  ref,
  initialItem,
  itemWidth,
  minItem = -Infinity,
  renderItem,
  onItemChange,
}: Props) => {
  const [slots, setSlots] = useState([{ position: 0, item: initialItem }]);
  const [shown, setShown] = useState(initialItem);
  // Ahead of `shown`: a second turn may come before the first one is drawn.
  const current = useRef(initialItem);
  const [offset] = useState(() => new Animated.Value(initialItem * itemWidth));

  const draw = (...items: number[]) => setSlots((drawn) => withItems(drawn, items));

  const scrollToItem = (item: number) => {
    const target = Math.max(item, minItem);
    if (target !== current.current) {
      draw(target, current.current);
      onItemChange(target);
      current.current = target;
      setShown(target);
    }
    Animated.spring(offset, {
      toValue: target * itemWidth,
      bounciness: 0,
      speed: 16,
      restDisplacementThreshold: 0.5,
      restSpeedThreshold: 5,
      useNativeDriver: hasNativeDriver,
      isInteraction: false,
    }).start();
  };

  // What a turn or a drag uncovers is then drawn already.
  useEffect(() => {
    const timer = setTimeout(() => setSlots((drawn) => withItems(drawn, [shown, shown + 1, shown - 1])), REST);
    return () => clearTimeout(timer);
  }, [shown]);

  const drag = usePagerDrag({
    onMove: (dx) => {
      offset.setValue(Math.max(current.current * itemWidth - dx, minItem * itemWidth));
      draw(current.current, current.current + (dx < 0 ? 1 : -1));
    },
    onEnd: (dx) => scrollToItem(current.current - (Math.abs(dx) > TURN_DISTANCE ? Math.sign(dx) : 0)),
  });

  useImperativeHandle(ref, () => ({ scrollToItem, getCurrentItem: () => current.current }));

  useLayoutEffect(() => {
    offset.setValue(current.current * itemWidth);
    return () => scrollDisabledByPanResponder.set(false);
  }, [offset, itemWidth]);

  return (
    <View {...drag} style={[styles.pager, sidewaysDragStyle, { width: itemWidth }]}>
      {slots.map(({ position, item }) => (
        <Page
          key={position}
          offset={offset}
          shift={(item - position) * itemWidth}
          width={itemWidth}
          isCurrent={item === shown}
        >
          {renderItem(item)}
        </Page>
      ))}
    </View>
  );
};

type PageProps = { offset: Animated.Value; shift: number; width: number; isCurrent: boolean; children: ReactNode };

const Page = ({ offset, shift, width, isCurrent, children }: PageProps) => {
  const place = useMemo(
    () => ({
      width,
      transform: [{ translateX: offset.interpolate({ inputRange: [0, 1], outputRange: [shift, shift - 1] }) }],
    }),
    [offset, shift, width],
  );
  return (
    <Animated.View {...outOfReach(!isCurrent)} style={place}>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ pager: { flexDirection: 'row', overflow: 'hidden' } });

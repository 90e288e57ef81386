import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import type { RefreshControlProps } from './contract';
import { followPull } from './followPull';

const DISC = 40;
/** The disc comes half as far as the finger; from here on a release refreshes. */
const RESTING_PLACE = 56;

/** The `refreshControl` of a list. The view library's own never hears a pull. */
export const RefreshControl = (props: RefreshControlProps) => {
  const { refreshing, onRefresh, accessibilityLabel, color, style, children } = props;
  const frame = useRef<View & HTMLElement>(null);
  const [pulled, setPulled] = useState(0);
  const [isFocused, setFocused] = useState(false);

  const refresh = () => {
    if (!refreshing) onRefresh();
  };
  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (distance / 2 >= RESTING_PLACE) refresh();
  });
  useEffect(() => {
    const list = frame.current?.lastElementChild;
    return list ? followPull(list, { onPull: (distance) => setPulled(distance / 2), onRelease: release }) : undefined;
  }, []);

  const place = refreshing || isFocused ? RESTING_PLACE : Math.min(pulled, RESTING_PLACE * 1.5);
  return (
    <View ref={frame} style={[styles.frame, style]}>
      <Pressable
        role="button"
        aria-label={accessibilityLabel}
        aria-busy={refreshing}
        onPress={refresh}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.disc, { opacity: place / RESTING_PLACE, transform: [{ translateY: place }] }]}
      >
        {place > 0 && <ActivityIndicator color={color} animating={refreshing} hidesWhenStopped={false} />}
      </Pressable>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  disc: {
    position: 'absolute',
    top: -DISC,
    zIndex: 1,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
});

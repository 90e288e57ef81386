import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

const DURATION = 250;

type Props = { collapsed?: boolean; style?: StyleProp<ViewStyle>; children?: ReactNode };

type Phase = 'closed' | 'moving' | 'open';

/** Folds its content open and shut. While shut, the content stays built, but nobody can reach it. */
export const Collapsible = ({ collapsed = true, style, children }: Props) => {
  const { phase, height, onContentLayout } = useFold(collapsed);
  return (
    <Animated.View
      style={[phase !== 'open' && styles.folded, phase === 'moving' && { height }, phase === 'closed' && styles.closed]}
    >
      <View onLayout={onContentLayout} style={phase !== 'open' && styles.floating}>
        <View style={style}>{children}</View>
      </View>
    </Animated.View>
  );
};

const useFold = (collapsed: boolean) => {
  const [phase, setPhase] = useState<Phase>(collapsed ? 'closed' : 'open');
  const [{ openness, contentHeight, height }] = useState(() => {
    const openness = new Animated.Value(collapsed ? 0 : 1);
    const contentHeight = new Animated.Value(0);
    return { openness, contentHeight, height: Animated.multiply(openness, contentHeight) };
  });
  const wasCollapsed = useRef(collapsed);

  useEffect(() => {
    if (wasCollapsed.current === collapsed) return undefined;
    wasCollapsed.current = collapsed;
    setPhase('moving');
    const fold = Animated.timing(openness, {
      toValue: collapsed ? 0 : 1,
      duration: DURATION,
      easing: Easing.inOut(Easing.cubic),
      // Heights can't move without the script thread.
      useNativeDriver: false,
    });
    fold.start(({ finished }) => {
      if (finished) setPhase(collapsed ? 'closed' : 'open');
    });
    return () => fold.stop();
  }, [collapsed, openness]);

  const onContentLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    // A browser reports closed content as having no height.
    if (nativeEvent.layout.height > 0) contentHeight.setValue(nativeEvent.layout.height);
  };

  return { phase, height, onContentLayout };
};

const styles = StyleSheet.create({
  folded: { overflow: 'hidden' },
  closed: { display: 'none' },
  // Keeps its full height, however far it is folded.
  floating: { position: 'absolute', top: 0, left: 0, right: 0 },
});

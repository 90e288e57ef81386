import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

const KEEP_OFFSCREEN_MILLIS = 10_000;

type Props = {
  /** Nothing while the tab isn't the selected one. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  keepOffscreenMaxTimeMillis?: number;
};

/** Keeps withdrawn content alive, hidden, for a while: who comes back soon finds it as it was left. */
export const OffscreenProvider = ({ children, style, keepOffscreenMaxTimeMillis = KEEP_OFFSCREEN_MILLIS }: Props) => {
  const [kept, setKept] = useState(children);
  const isShown = !!children;
  if (isShown && kept !== children) setKept(children);

  useEffect(() => {
    if (isShown) return undefined;
    const timer = setTimeout(() => setKept(null), keepOffscreenMaxTimeMillis);
    return () => clearTimeout(timer);
  }, [isShown, keepOffscreenMaxTimeMillis]);

  return <View style={isShown ? style : styles.hidden}>{children || kept}</View>;
};

const styles = StyleSheet.create({
  hidden: { position: 'absolute', top: -9999, left: -9999, display: 'none', pointerEvents: 'none' },
});

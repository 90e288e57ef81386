import {
  createContext,
  type PropsWithChildren,
  type ReactNode,
  useCallback,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Animated, type LayoutRectangle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { animateTo, between } from './motion';

type FlightOptions = { transitionDuration: number; onBegin(): void; onEnd(): void };

/** Resolves when the flight has landed, and rejects when it can't start. */
type Fly = (
  sourceView: View | null,
  sourceContent: ReactNode,
  targetView: View | null,
  targetContent: ReactNode,
  options: FlightOptions,
) => Promise<void>;

type Copy = LayoutRectangle & { content: ReactNode };
type Flight = FlightOptions & { id: number; source: Copy; target: Copy };

const FlyContext = createContext<Fly | null>(null);

let nextGhostId = 1;

export const useGhostlyTransition = () => {
  const fly = useContext(FlyContext);
  if (!fly) throw new Error('A flight needs a GhostlyTransitionHost above it.');
  return fly;
};

const measure = (name: string, view: View | null, host: View | null) =>
  new Promise<LayoutRectangle>((resolve, reject) => {
    if (!view || !host) return reject(new Error(`The ${name} is not mounted.`));
    const refuse = () => reject(new Error(`Invalid ${name} dimensions.`));
    view.measureLayout(
      host,
      (x, y, width, height) => (width && height ? resolve({ x, y, width, height }) : refuse()),
      refuse,
    );
  });

/** Draws, above its content, copies of views that fly and turn into other views. */
export const GhostlyTransitionHost = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => {
  const host = useRef<View>(null);
  const [flights, setFlights] = useState<Flight[]>([]);

  const fly: Fly = useCallback(async (sourceView, sourceContent, targetView, targetContent, options) => {
    const [from, to] = await Promise.all([
      measure('source', sourceView, host.current),
      measure('target', targetView, host.current),
    ]);
    const id = nextGhostId++;
    const copies = { source: { ...from, content: sourceContent }, target: { ...to, content: targetContent } };
    await new Promise<void>((onEnd) => setFlights((others) => [...others, { ...options, ...copies, id, onEnd }]));
    options.onEnd();
    setFlights((all) => all.filter((flight) => flight.id !== id));
  }, []);

  return (
    <View ref={host} collapsable={false} style={style}>
      <FlyContext.Provider value={fly}>{children}</FlyContext.Provider>
      <View aria-hidden style={styles.overlay}>
        {flights.map((flight) => (
          <Ghost key={flight.id} {...flight} />
        ))}
      </View>
    </View>
  );
};

const Ghost = ({ source, target, transitionDuration, onBegin, onEnd }: Flight) => {
  const [progress] = useState(() => new Animated.Value(0));
  useLayoutEffect(() => {
    onBegin();
    const flight = animateTo(progress, 1, transitionDuration);
    flight.start(onEnd);
    return flight.stop;
  }, [progress, transitionDuration, onBegin, onEnd]);

  // At every moment both copies cover the same rectangle.
  const draw = ({ width, height, content }: Copy, opacity: Animated.AnimatedNode) => {
    const scaleX = between(progress, source.width / width, target.width / width);
    const scaleY = between(progress, source.height / height, target.height / height);
    return (
      // A measured width is rounded: held to it, a text could break where its original doesn't.
      <Animated.View style={[styles.copy, { minWidth: width, height, opacity, transform: [{ scaleX }, { scaleY }] }]}>
        {content}
      </Animated.View>
    );
  };
  const translateX = between(progress, source.x, target.x);
  const translateY = between(progress, source.y, target.y);
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }, { translateY }] }]}>
      {draw(target, progress)}
      {draw(source, between(progress, 1, 0))}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  copy: { position: 'absolute', top: 0, left: 0, transformOrigin: 'left top' },
});

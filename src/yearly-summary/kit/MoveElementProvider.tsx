import {
  createContext,
  type PropsWithChildren,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Animated, type View, type ViewProps } from 'react-native';
import { logError } from '@/core/log';
import { useGhostlyTransition } from './GhostlyTransitionHost';
import { MOVE_MILLISECONDS } from './motion';

type Element = { view: View | null; content: ReactNode };
type MovableViewProps = ViewProps & { id: string; initiallyVisible?: boolean };

const createRegistry = (fly: ReturnType<typeof useGhostlyTransition>) => {
  const elements = new Map<string, Element>();
  /** Views with one id share their opacity, which outlives them. */
  const opacities: Record<string, Animated.Value> = {};

  const find = (id: string, role: 'Source' | 'Target', data: object) => {
    const element = elements.get(id);
    if (element) return element;
    logError('MoveElementProvider', `${role} element is not rendered yet`, data);
    throw new Error('NOT_MOUNTED');
  };

  const moveElement = async (from: string, to: string, { transitionDuration = MOVE_MILLISECONDS } = {}) => {
    const onBegin = () => opacities[from]?.setValue(0);
    const onEnd = () => opacities[to]?.setValue(1);
    try {
      const source = find(from, 'Source', { from });
      const target = find(to, 'Target', { to });
      await fly(source.view, source.content, target.view, target.content, { transitionDuration, onBegin, onEnd });
    } catch (error) {
      // The story must go on without the flight: its target may be the only button.
      onBegin();
      onEnd();
      throw error;
    }
  };

  return { elements, moveElement, opacities };
};

const RegistryContext = createContext<ReturnType<typeof createRegistry> | null>(null);

/** Lets views fly into each other by their ids, also from one slide to the next. */
export const MoveElementProvider = ({ children }: PropsWithChildren) => {
  const fly = useGhostlyTransition();
  const [registry] = useState(() => createRegistry(fly));
  return <RegistryContext.Provider value={registry}>{children}</RegistryContext.Provider>;
};

export const useMoveElement = () => {
  const registry = useContext(RegistryContext);
  if (!registry) throw new Error('A movable view needs a MoveElementProvider above it.');
  return registry;
};

export const MovableView = ({ id, initiallyVisible = false, style, children, ...rest }: MovableViewProps) => {
  const { elements, opacities } = useMoveElement();
  if (!id) throw new Error('Missing id.');
  opacities[id] ??= new Animated.Value(initiallyVisible ? 1 : 0);
  const view = useRef<View>(null);
  const [element] = useState<Element>({ view: null, content: null });
  useLayoutEffect(() => {
    Object.assign(element, { view: view.current, content: children });
  });
  useLayoutEffect(() => {
    elements.set(id, element);
    return () => {
      if (elements.get(id) === element) elements.delete(id);
    };
  }, [elements, id, element]);
  return (
    <Animated.View {...rest} ref={view} collapsable={false} style={[style, { opacity: opacities[id] }]}>
      {children}
    </Animated.View>
  );
};

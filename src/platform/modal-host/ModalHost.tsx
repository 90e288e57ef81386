import { memo, type PropsWithChildren, useContext, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { hasNativeDriver } from '../animation';
import { backButton } from '../back-button';
import { outOfReach } from '../key-grid';
import { useHeldFocus } from './heldFocus';
import { LayersContext } from './layersContext';
import { createModalLayers, type ModalLayer, type ModalLayers } from './modalLayers';
import { catchSecondClicks, newScreenPressGuard, useOpeningPressGuard } from './secondPress';

const FADE_DURATION = 200;

/** Stands once around the app; the modals of everything inside are drawn above it. */
export const ModalHost = ({ children }: PropsWithChildren) => {
  const [layers] = useState(createModalLayers);
  useEffect(catchSecondClicks, []);
  return (
    <LayersContext.Provider value={layers}>
      <Underlay>{children}</Underlay>
      <OpenLayers />
    </LayersContext.Provider>
  );
};

const useLayers = () => {
  const layers = useContext(LayersContext) as ModalLayers;
  return { layers, open: useSyncExternalStore(layers.subscribe, layers.get) };
};

/** Screen readers skip what lies under a modal. */
const Underlay = ({ children }: PropsWithChildren) => {
  const { open } = useLayers();
  const isCovered = open.some(({ isClosing }) => !isClosing);
  return (
    // Flattened away while no dialog is open, it would move the whole native tree when one opens.
    <View
      style={styles.app}
      collapsable={false}
      accessibilityElementsHidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      {...newScreenPressGuard}
    >
      {children}
    </View>
  );
};

const OpenLayers = () => {
  const { layers, open } = useLayers();
  return open.map((layer) => <Layer key={layer.id} layer={layer} onClosed={layers.remove} />);
};

type LayerProps = { layer: ModalLayer; onClosed(id: string): void };

const Layer = memo(({ layer, onClosed }: LayerProps) => {
  const { id, content, animation, isClosing, onRequestClose } = layer;
  const [opacity] = useState(() => new Animated.Value(animation === 'fade' ? 0 : 1));
  const view = useRef<View>(null);
  useHeldFocus(view, !isClosing);
  const openingPressGuard = useOpeningPressGuard();

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isClosing ? 0 : 1,
      duration: FADE_DURATION,
      useNativeDriver: hasNativeDriver,
    });
    fade.start(({ finished }) => {
      if (finished && isClosing) onClosed(id);
    });
    return () => fade.stop();
  }, [opacity, isClosing, onClosed, id]);

  const requestClose = useRef(onRequestClose);
  useEffect(() => {
    requestClose.current = onRequestClose;
  }, [onRequestClose]);
  useEffect(() => {
    if (isClosing) return undefined;
    return backButton.add(() => {
      requestClose.current();
      return true;
    });
  }, [isClosing]);

  return (
    <Animated.View
      {...outOfReach(isClosing)}
      style={[StyleSheet.absoluteFill, { opacity }]}
      // On a phone it takes the second tap of a double one, which would hit whatever lies under its button.
      pointerEvents={isClosing ? 'box-only' : 'auto'}
    >
      <View
        ref={view}
        style={styles.layer}
        role="dialog"
        aria-modal
        accessibilityViewIsModal
        tabIndex={-1}
        {...openingPressGuard}
      >
        {content}
      </View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  app: { flex: 1 },
  layer: { flex: 1 },
});

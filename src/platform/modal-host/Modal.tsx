import { type ReactNode, useContext, useEffect, useId, useLayoutEffect, useRef } from 'react';
import { keyboard } from '../keyboard';
import { LayersContext } from './layersContext';
import { screenCovers } from './screenCovers';

type ModalProps = {
  animation?: 'fade' | 'none';
  /** Nothing is seen of the screens below: it closes when a link opens one of them. */
  coversScreen?: boolean;
  /** The phone's back button, or Escape. The owner decides whether to take the modal away. */
  onRequestClose(): void;
  onWillOpen?(): void;
  onWillClose?(): void;
  children: ReactNode;
};

/**
 * Shows its content above every screen while it stays in the view tree; the last content stays drawn while it fades out.
 * The content is drawn by the host: contexts from around this element don't reach it.
 */
export const Modal = ({
  animation = 'fade',
  coversScreen = false,
  onRequestClose,
  onWillOpen,
  onWillClose,
  children,
}: ModalProps) => {
  const layers = useContext(LayersContext);
  if (!layers) throw new Error('A modal needs a ModalHost above it.');
  const id = useId();
  const latest = useRef({ onRequestClose, onWillOpen, onWillClose });

  // A phone's keyboard would stay and cover what opens. The content comes after, since a field of its own may take the focus.
  // One that a field in there has called goes along: Android would hand it to the first field below.
  useLayoutEffect(() => {
    keyboard.dismissAround();
    return keyboard.dismissAround;
  }, []);

  useLayoutEffect(() => {
    latest.current = { onRequestClose, onWillOpen, onWillClose };
    layers.show({ id, content: children, animation, onRequestClose });
  });

  useEffect(() => {
    latest.current.onWillOpen?.();
    return () => {
      latest.current.onWillClose?.();
      layers.close(id);
    };
  }, [layers, id]);

  useEffect(() => (coversScreen ? screenCovers.add(() => latest.current.onRequestClose()) : undefined), [coversScreen]);

  return null;
};

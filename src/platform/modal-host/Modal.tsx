import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useEffectEvent, useId, useLayoutEffect, useRef } from 'react';
import { keyboard } from '../keyboard';
import { LayersContext } from './layersContext';
import { screenCovers } from './screenCovers';

type ModalProps = {
  animation?: 'fade' | 'none';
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
export const Modal = (props: ModalProps) =>
  useContext(NavigationContext) ? <ScreenModal {...props} /> : <AppModal {...props} />;

/**
 * Shows while its screen is in front. Once another one has come there it is asked to close, as by the back button. An
 * owner whose question shall wait for the person's return looks at the focus itself.
 */
const ScreenModal = (props: ModalProps) => {
  const isInFront = useIsFocused();
  const wasInFront = useRef(isInFront);
  const requestClose = useEffectEvent(props.onRequestClose);
  useEffect(() => {
    if (wasInFront.current && !isInFront) requestClose();
    wasInFront.current = isInFront;
  }, [isInFront]);
  return isInFront ? <OpenModal {...props} /> : null;
};

/** Belongs to no screen, so a link or a push that opens one has to put it away. */
const AppModal = (props: ModalProps) => {
  const requestClose = useEffectEvent(props.onRequestClose);
  useEffect(() => screenCovers.add(() => requestClose()), []);
  return <OpenModal {...props} />;
};

const OpenModal = ({ animation = 'fade', onRequestClose, onWillOpen, onWillClose, children }: ModalProps) => {
  const layers = useContext(LayersContext);
  if (!layers) throw new Error('A modal needs a ModalHost above it.');
  const id = useId();
  const latest = useRef({ onWillOpen, onWillClose });

  // A phone's keyboard would stay and cover what opens. The content comes after, since a field of its own may take the focus.
  // One that a field in there has called goes along: Android would hand it to the first field below.
  useLayoutEffect(() => {
    keyboard.dismissAround();
    return keyboard.dismissAround;
  }, []);

  useLayoutEffect(() => {
    latest.current = { onWillOpen, onWillClose };
    layers.show({ id, content: children, animation, onRequestClose });
  });

  useEffect(() => {
    latest.current.onWillOpen?.();
    return () => {
      latest.current.onWillClose?.();
      layers.close(id);
    };
  }, [layers, id]);

  return null;
};

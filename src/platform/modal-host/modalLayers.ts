import type { ReactNode } from 'react';

export type ModalLayer = {
  id: string;
  content: ReactNode;
  animation: 'fade' | 'none';
  isClosing: boolean;
  onRequestClose(): void;
};

export type ModalLayers = ReturnType<typeof createModalLayers>;

/** The open modals from the lowest to the topmost, and those that still fade out. */
export const createModalLayers = () => {
  let layers: readonly ModalLayer[] = [];
  const listeners = new Set<() => void>();

  const change = (next: readonly ModalLayer[]) => {
    layers = next;
    for (const listener of [...listeners]) listener();
  };
  const remove = (id: string) => change(layers.filter((layer) => layer.id !== id));

  return {
    get: () => layers,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    show: (shown: Omit<ModalLayer, 'isClosing'>) => {
      const layer = { ...shown, isClosing: false };
      const isOpen = layers.some(({ id }) => id === shown.id);
      change(isOpen ? layers.map((other) => (other.id === shown.id ? layer : other)) : [...layers, layer]);
    },
    close: (id: string) => {
      const closing = layers.find((layer) => layer.id === id);
      if (closing?.animation === 'none') remove(id);
      else change(layers.map((layer) => (layer.id === id ? { ...layer, isClosing: true } : layer)));
    },
    remove,
  };
};

import { createContext } from 'react';
import type { ModalLayers } from './modalLayers';

export const LayersContext = createContext<ModalLayers | null>(null);

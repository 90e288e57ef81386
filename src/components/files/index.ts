export { MaterialsList } from './MaterialsList';
export type { PickedFile } from './pickFiles';
export { useFilesPicker } from './useFilesPicker';

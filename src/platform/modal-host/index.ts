export { Modal } from './Modal';
export { ModalHost } from './ModalHost';
export { screenCovers } from './screenCovers';
export { endDoubleClick } from './secondPress';

export { Modal } from './Modal';
export { ModalHost } from './ModalHost';
export { endDoubleClick } from './secondPress';

export { Modal } from './Modal';
export { ModalHost } from './ModalHost';

export { Modal } from './Modal';
export { ModalContent } from './ModalContent';
export { ModalFooter, ModalFooterItem } from './ModalFooter';
export { ModalHeader } from './ModalHeader';

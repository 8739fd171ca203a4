export { Modal, type ModalProps } from './Modal';
export { ModalContent, type ModalContentProps } from './ModalContent';
export { ModalFooter, ModalFooterItem } from './ModalFooter';
export { ModalHeader, type ModalHeaderProps } from './ModalHeader';

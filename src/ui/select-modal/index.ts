export { SelectModal, type SelectModalProps } from './SelectModal';
export { SelectModalContext } from './SelectModalContext';
export { SelectModalFlatlist } from './SelectModalFlatlist';
export { SelectModalPressable } from './SelectModalPressable';
export { useSelectField } from './useSelectField';

export { SelectModal, type SelectModalProps } from './SelectModal';
export { type SelectKind, SelectModalContext, type SelectOption } from './SelectModalContext';
export { SelectModalFlatlist } from './SelectModalFlatlist';
export { SelectModalPressable } from './SelectModalPressable';
export { useSelectField } from './useSelectField';

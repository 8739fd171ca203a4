export { ErrorLine, FieldFrame } from './FieldFrame';
export { Form } from './Form';
export { Input, type InputProps } from './Input';
export { type BoundFieldProps, useBoundField } from './useBoundField';
export { ValidatedInput, type ValidatedInputProps } from './ValidatedInput';

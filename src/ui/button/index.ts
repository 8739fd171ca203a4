export { Button, type ButtonProps } from './Button';
export { ButtonBox } from './ButtonBox';
export { ButtonContext, type ButtonKind } from './ButtonContext';
export { ButtonIcon } from './ButtonIcon';
export { ButtonImg } from './ButtonImg';
export { ButtonText } from './ButtonText';

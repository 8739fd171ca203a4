export { Button, type ButtonProps } from './Button';
export { ButtonBox, type ButtonBoxProps } from './ButtonBox';
export { ButtonContext, type ButtonKind, type ButtonSize, type ButtonState } from './ButtonContext';
export { ButtonIcon, type ButtonIconProps } from './ButtonIcon';
export { ButtonImg, type ButtonImgProps } from './ButtonImg';
export { ButtonText, type ButtonTextProps } from './ButtonText';

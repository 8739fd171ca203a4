export { IconBox, type IconBoxProps, iconSizes } from './IconBox';

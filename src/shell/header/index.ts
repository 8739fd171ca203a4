export { Header } from './Header';
export { HeaderItems } from './HeaderItems';
export { HeaderV1 } from './HeaderV1';
export { Logo } from './Logo';

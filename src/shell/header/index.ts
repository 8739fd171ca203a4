export { LayoutHeader } from './LayoutHeader';

export { GradientBlock, type GradientBlockProps } from './GradientBlock';

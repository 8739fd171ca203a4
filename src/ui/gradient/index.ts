export { GradientBlock, type GradientBlockProps } from './GradientBlock';
export { gradientStyle } from './gradientStyle';
export { promotionFill } from './promotionFill';

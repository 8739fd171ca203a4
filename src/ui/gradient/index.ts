export { GradientBlock } from './GradientBlock';
export { gradientStyle } from './gradientStyle';
export { promotionFill } from './promotionFill';

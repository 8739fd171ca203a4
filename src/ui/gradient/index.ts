export { GradientBlock } from './GradientBlock';
export { getGradientStyle } from './gradientStyle';
export { getPromotionFill } from './promotionFill';

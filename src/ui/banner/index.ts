export { EBackgroundGradients, parseBackgroundColor } from './backgrounds';
export { MainBanner, type MainBannerProps } from './MainBanner';
export { MainBannerActions, type MainBannerActionsProps } from './MainBannerActions';

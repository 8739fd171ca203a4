export { EBackgroundGradients, parseBackgroundColor } from './backgrounds';
export { delay, generateKey, replaceHtmlEntities } from './bannerHelpers';
export { MainBanner, type MainBannerProps } from './MainBanner';
export { MainBannerActions, type MainBannerActionsProps } from './MainBannerActions';
export { MainBannerInfo, type MainBannerInfoProps } from './MainBannerInfo';

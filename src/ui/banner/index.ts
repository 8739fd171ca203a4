export { EBackgroundGradients, parseBackgroundColor } from './backgrounds';
export { delay, generateKey, replaceHtmlEntities } from './bannerHelpers';
export { MainBanner } from './MainBanner';
export { MainBannerActions } from './MainBannerActions';
export { MainBannerInfo, type MainBannerInfoProps } from './MainBannerInfo';

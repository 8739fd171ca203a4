export { comingSoon } from './comingSoon';
export { ScreenPlaceholder } from './ScreenPlaceholder';

export { EIframeGamePageSearchParams, WithActiveTabContext } from './activeTab';
export { useMultiGamesIds } from './useMultiGamesIds';
export { useOrientation } from './useOrientation';

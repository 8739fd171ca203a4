// These pages are full of games and share most of what they draw, so they load together.
export { ContributionPage } from '@/_services/games/contributions/screens/ContributionPage';
export { FiltersPage } from './FiltersPage';
export { GameSearch } from './GameSearch';
export { LiveDealersFiltersPage } from './LiveDealersFiltersPage';

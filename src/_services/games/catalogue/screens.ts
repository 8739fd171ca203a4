// The catalogue's screens share most of their components, so they are in one bundle.
export { ContributionPage } from '../contributions/screens/ContributionPage';
export { FiltersPage } from './FiltersPage';
export { GameSearch } from './GameSearch';
export { LiveDealersFiltersPage } from './LiveDealersFiltersPage';

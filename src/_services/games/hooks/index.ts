export { type FiltersLogic, useFiltersLogic } from './useFiltersLogic';
export { useFiltersSearchGroupMobile } from './useFiltersSearchGroupMobile';
export { useCancelSearch, useGamesSearch } from './useGamesSearch';
export { useLazyGamesSearch } from './useLazyGamesSearch';
export { useSearchText } from './useSearchText';
export { useTopGames } from './useTopGames';

export * from './constants';
export { ScrollContext, ScrollContextProvider, type ScrollContextValue } from './ScrollContext';

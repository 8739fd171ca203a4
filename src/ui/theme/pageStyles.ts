import type { Theme } from './types';

/** Does nothing: only web pages have global styles. */
export function usePageStyles(_theme: Theme) {}

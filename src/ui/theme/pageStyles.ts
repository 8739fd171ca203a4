import type { Theme } from './types';

/** Only a browser's page has styles of its own. */
export function usePageStyles(_theme: Theme) {}

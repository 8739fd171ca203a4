import type { Page } from './backButton';

/** The pages with which the app starts, the current one last. */
export const startPages: Page[] = [{ path: '/' }];

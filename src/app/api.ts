import type { api } from './features/api';
import { firstPageApi } from './firstPage/api';

export type Api = typeof firstPageApi & typeof api;

/**
 * The server's interface, one object for each of its areas. Workflows reach it through their context. Those of the
 * features come with the features: until then only the first page's own areas are there.
 */
export const API = firstPageApi as Api;

import type { Api } from '@/core/http/ServerApi';
import { firstPageApi } from './firstPage/api';

/**
 * The server's interface, one object for each of its areas. Workflows reach it through their context. Those of the
 * features come with the features: until then only the first page's own areas are there.
 */
export const API = firstPageApi as Partial<Api> as Api;

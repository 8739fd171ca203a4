import type { Api } from '@/core/http/ServerApi';
import { firstPageApi } from './firstPage/api';

/**
 * All API classes, which sagas get from their context. Until the features have loaded, it contains only those of
 * the first page.
 */
export const API = firstPageApi as Partial<Api> as Api;

import type { Api } from '@/core/http/ServerApi';
import { firstBundleApi } from './firstBundle/api';

/**
 * All API classes, which sagas get from their context. Until the features have loaded, it contains only those of
 * the first page.
 */
export const API = firstBundleApi as Partial<Api> as Api;

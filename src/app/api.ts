import type { Api } from '@/core/http/ServerApi';
import { firstBundleApi } from './firstBundle/api';

/** Until the features have loaded, this contains only the API classes of the first page. */
export const API = firstBundleApi as Partial<Api> as Api;

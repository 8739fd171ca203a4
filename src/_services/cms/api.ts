import { ServerApi } from '@/core/http/ServerApi';

export class CmsApi extends ServerApi {}

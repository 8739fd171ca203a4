import { ServerApi } from '@/core/http/ServerApi';

export class RebateAPI extends ServerApi {}

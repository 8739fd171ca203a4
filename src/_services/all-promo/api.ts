import { ServerApi } from '@/core/http/ServerApi';

export class AllPromoApi extends ServerApi {}

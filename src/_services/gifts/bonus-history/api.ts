import { ServerApi } from '@/core/http/ServerApi';

export class BonusHistoryAPI extends ServerApi {}

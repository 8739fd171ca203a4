import { ServerApi } from '@/core/http/ServerApi';

export class BonusCodeAPI extends ServerApi {}

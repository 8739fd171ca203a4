import { ServerApi } from '@/core/http/ServerApi';

export class ActiveBonusesAPI extends ServerApi {}

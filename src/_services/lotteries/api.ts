import { ServerApi } from '@/core/http/ServerApi';

export class LotteriesApi extends ServerApi {}

import { ServerApi } from '@/core/http/ServerApi';

export class GameAPI extends ServerApi {}

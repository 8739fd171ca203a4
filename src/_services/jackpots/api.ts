import { ServerApi } from '@/core/http/ServerApi';

export class JackpotAPI extends ServerApi {}

import { ServerApi } from '@/core/http/ServerApi';

export class SportApi extends ServerApi {}

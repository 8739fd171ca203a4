import { ServerApi } from '@/core/http/ServerApi';

export class KestrixApi extends ServerApi {}

import { ServerApi } from '@/core/http/ServerApi';

export class GiftsAPI extends ServerApi {}

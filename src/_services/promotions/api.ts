import { ServerApi } from '@/core/http/ServerApi';

export class Promotions extends ServerApi {}

import { ServerApi } from '@/core/http/ServerApi';

export class ShopAPI extends ServerApi {}

import { ServerApi } from '@/core/http/ServerApi';

export class ProfileSecurityAPI extends ServerApi {}

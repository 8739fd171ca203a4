import { ServerApi } from '@/core/http/ServerApi';

export class TwoFactorAuth extends ServerApi {}

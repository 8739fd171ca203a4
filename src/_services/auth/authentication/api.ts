import { ServerApi } from '@/core/http/ServerApi';

export class Authentication extends ServerApi {}

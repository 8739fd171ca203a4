import { ServerApi } from '@/core/http/ServerApi';

export class Registration extends ServerApi {}

import { ServerApi } from '@/core/http/ServerApi';

export class SystemCaptcha extends ServerApi {}

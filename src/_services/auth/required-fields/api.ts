import { ServerApi } from '@/core/http/ServerApi';

export class FillRequiredFields extends ServerApi {}

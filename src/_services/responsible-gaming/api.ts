import { ServerApi } from '@/core/http/ServerApi';

export class ResponsibleGamingAPI extends ServerApi {}

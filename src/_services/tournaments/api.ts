import { ServerApi } from '@/core/http/ServerApi';

export class Tournaments extends ServerApi {}

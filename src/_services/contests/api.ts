import { ServerApi } from '@/core/http/ServerApi';

export class Contests extends ServerApi {}

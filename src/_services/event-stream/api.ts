import { ServerApi } from '@/core/http/ServerApi';

export class EventStreamApi extends ServerApi {}

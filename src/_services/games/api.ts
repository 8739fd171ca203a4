import { ServerApi } from '@/core/http/ServerApi';

export class GamesAPI extends ServerApi {}

export class GamesSearchAPI extends ServerApi {}

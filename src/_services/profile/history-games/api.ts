import { ServerApi } from '@/core/http/ServerApi';

export class ProfileHistoryGamesAPI extends ServerApi {}

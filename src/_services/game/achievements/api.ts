import { ServerApi } from '@/core/http/ServerApi';

export class AchievementsAPI extends ServerApi {}

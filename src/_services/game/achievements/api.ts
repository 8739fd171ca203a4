import { ServerApi } from '@/core/http/ServerApi';
import { achievementsOfGames, allAchievements } from './records';

export class Achievements extends ServerApi {
  getAllAchievements() {
    return this.get('/jsapi/user/promo/achievements', allAchievements);
  }

  async getAchievementsByGameSlugs(game_slugs: string[]) {
    return (await this.post('/jsapi/games-achievements', { game_slugs }, achievementsOfGames)).result;
  }
}

export { Achievements as AchievementsAPI };

declare module '@/core/http/ServerApi' {
  interface Api {
    PromoAchievements: Achievements;
  }
}

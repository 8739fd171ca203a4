import { ServerApi } from '@/core/http/ServerApi';
import type { ServerAchievement, ServerAchievements, ServerPageDescription } from './types';

export class Achievements extends ServerApi {
  getAllAchievements() {
    return this.oldGet<{ achievements: ServerAchievements; page_description: ServerPageDescription }>(
      '/jsapi/user/promo/achievements',
    );
  }

  async getAchievementsByGameSlugs(game_slugs: string[]) {
    const { result } = await this.oldPost<{ result?: Record<string, ServerAchievement[]> }>(
      '/jsapi/games-achievements',
      {
        game_slugs,
      },
    );
    return result;
  }
}

export { Achievements as AchievementsAPI };

declare module '@/core/http/ServerApi' {
  interface Api {
    PromoAchievements: Achievements;
  }
}

/** Discriminates promotions in mixed lists. */
export enum EAllPromoType {
  TOURNAMENT = 'tournament',
  CONTEST = 'contest',
  WIDGET = 'widget',
  SPORT_QUEST = 'sport_quest',
  LOTTERY = 'lottery',
  GAME_OF_MONTH = 'game_of_month',
}

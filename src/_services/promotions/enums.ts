/** Tells the kinds apart in lists that mix promotions. */
export enum EAllPromoType {
  TOURNAMENT = 'tournament',
  CONTEST = 'contest',
  WIDGET = 'widget',
  SPORT_QUEST = 'sport_quest',
  LOTTERY = 'lottery',
  GAME_OF_MONTH = 'game_of_month',
}

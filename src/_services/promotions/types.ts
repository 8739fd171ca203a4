import type { ByLang, ThumbImage } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { EAllPromoType } from './enums';

/** A value for signed-in players and one for visitors. */
export interface ByVisitor<Value> {
  auth: Value;
  non_auth: Value;
}

export interface PromotionsWidget {
  _id: string;
  customId: string;
  promo_type: EAllPromoType.WIDGET;
  /** Its first key names a running total, its value is the amount in hundredths. */
  counter?: Record<string, number>;
  url: ByVisitor<string>;
  isExternal: ByVisitor<boolean>;
  text: ByVisitor<ByLang<string>>;
  title: ByVisitor<ByLang<string>>;
  widget_image: ThumbImage;
  widget_images?: ByLang<ThumbImage>;
  background: string;
  enabled: ByLang<boolean>;
  label?: string;
  refers_to: ('casino' | 'live_dealers' | 'sports')[];
}

export interface SportQuest {
  id: string;
  promo_type: EAllPromoType.SPORT_QUEST;
  description: ByLang<string>;
  title: ByLang<string>;
  imageSrc: ByLang<ThumbImage>;
  background: string;
  reward: ByLang<string>;
  /** In hundredths. */
  min_bet: number;
  min_coefficient: number | string;
  /** When the quest ends, in milliseconds since the epoch. */
  counter: number;
  progress: { current: number; total: number };
}

/** What tournaments, contests and lotteries have in common: a round that begins and ends. */
export interface Competition {
  promo_type: EAllPromoType;
  background: string;
  image2x: ByLang<ThumbImage>;
  currentState: 'active' | 'upcoming' | 'finished';
  /** When the next change of state is due, in milliseconds since the epoch. */
  nextStateCounter: number;
}

interface IdList {
  items: string[];
  requestStatus: ERequestStatus;
}

export interface PromotionsState {
  promotionsWidgets: Record<string, PromotionsWidget>;
  promotionsWidgetsIds: IdList;
  promotionsSportQuests: Record<string, SportQuest>;
  promotionsSportQuestsIds: IdList;
  /** Of all kinds of promotions. */
  failedRequests: string[];
}

export interface SportQuestProgressEvent {
  id: string;
  progress: { current: number };
}

import type { ByLang, ThumbImage } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { EAllPromoType } from './enums';
import type { CompetitionState, ServerPromotionsWidget, ServerSportQuest } from './records';

export interface PromotionsWidget
  extends Omit<ServerPromotionsWidget, 'order' | 'is_extended' | 'widget_image' | 'widget_images'> {
  customId: string;
  isExternal: ServerPromotionsWidget['is_extended'];
  widget_image: ThumbImage;
  widget_images?: ByLang<ThumbImage>;
}

export interface SportQuest extends Omit<ServerSportQuest, 'image_id'> {
  imageSrc: ByLang<ThumbImage>;
}

/** Fields that tournaments, contests and lotteries share. */
export interface Competition {
  promo_type: EAllPromoType;
  slug: string;
  name: ByLang<string>;
  background: string;
  /** Picture of the competition's page. */
  image2x: ByLang<ThumbImage>;
  currentState: CompetitionState;
  /** Time of the next change of state, in ms since the epoch. */
  nextStateCounter: number;
  participants: number;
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
  /** Query keys of failed requests for promotions, tournaments, contests, lotteries and free money. */
  failedRequests: string[];
}

import type { ByLang, ThumbImage } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { EAllPromoType } from './enums';
import type { ServerSportQuest } from './pageRecords';
import type { CompetitionState, ServerPromotionsWidget } from './records';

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

/** What tournaments, contests and lotteries have in common: a round that begins and ends. */
export interface Competition {
  promo_type: EAllPromoType;
  background: string;
  image2x: ByLang<ThumbImage>;
  currentState: CompetitionState;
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

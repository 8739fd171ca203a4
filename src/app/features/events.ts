import { cashierEventActionMap } from '@/_services/cashier/events';
import { contestsEventActionMap } from '@/_services/contests/events';
import { eventStreamEventActionMap } from '@/_services/event-stream/events';
import { achievementsEventActionMap } from '@/_services/game/achievements/events';
import { promoEventActionMap } from '@/_services/gifts/events';
import { lotteriesEventActionMap } from '@/_services/lotteries/events';
import { profileEventActionMap } from '@/_services/profile/events';
import { promotionsEventActionMap } from '@/_services/promotions/events';
import { chatEventActionMap } from '@/_services/push-chat/events';
import { responsibleGamingEventActionMap } from '@/_services/responsible-gaming/events';
import { tournamentsEventActionMap } from '@/_services/tournaments/events';
import { applicationEventActionMap } from '@/app/realtime/events';
import type { EventActionMap } from '@/core/realtime/types';

/** Which action each event of the realtime channel becomes. */
export const eventActionMap: EventActionMap = {
  ...applicationEventActionMap,
  ...tournamentsEventActionMap,
  ...contestsEventActionMap,
  ...cashierEventActionMap,
  ...promoEventActionMap,
  ...achievementsEventActionMap,
  ...profileEventActionMap,
  ...responsibleGamingEventActionMap,
  ...eventStreamEventActionMap,
  ...chatEventActionMap,
  ...lotteriesEventActionMap,
  ...promotionsEventActionMap,
};

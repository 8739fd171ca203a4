import type { EventActionMap } from '@/core/realtime/types';
import { updateWSLotteryTickets } from './actions';

export enum ELotteriesWebsocketEvent {
  LOTTERY_TICKETS_UPDATED = 'lottery_tickets_updated',
}

export const lotteriesEventActionMap: EventActionMap = {
  [ELotteriesWebsocketEvent.LOTTERY_TICKETS_UPDATED]: updateWSLotteryTickets,
};

import { type EventActionMap, event } from '@/core/realtime/types';
import { updateWSLotteryTickets } from './actions';
import { ticketsEvent } from './records';

export enum ELotteriesWebsocketEvent {
  LOTTERY_TICKETS_UPDATED = 'lottery_tickets_updated',
}

export const lotteriesEventActionMap: EventActionMap = {
  [ELotteriesWebsocketEvent.LOTTERY_TICKETS_UPDATED]: event(ticketsEvent, updateWSLotteryTickets),
};

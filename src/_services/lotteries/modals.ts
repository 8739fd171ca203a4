import { creatorHideModalHook, creatorShowModalHook, modalName } from '@/system/modals/creators';
import type { LotteryTickets } from './types';

/** Selects one of the player's ticket lists of a round. */
export interface TicketModalSettings {
  round: string;
  list: keyof LotteryTickets;
}

export const ELotteryModalNames = {
  ticketListModal: modalName<TicketModalSettings>('ticketListModal'),
};

export const useLotteryModal = creatorShowModalHook();
export const useLotteryModalClose = creatorHideModalHook();

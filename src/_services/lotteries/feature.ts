import type { Feature } from '@/core/feature';
import { modalForRecord } from '@/system/modals/modalForRecord';
import { RegisterModal } from '@/system/modals/registry';
import { LotteriesApi } from './api';
import { lotteriesEventActionMap } from './events';
import { ELotteryModalNames, type TicketModalSettings } from './modals';
import { lotteriesSaga } from './sagas';
import { TicketModal } from './screens/TicketModal';
import { getLotteryTicketBySlugSelect } from './selectors';

export const lotteries = {
  api: { Lotteries: LotteriesApi },
  sagas: lotteriesSaga,
  events: lotteriesEventActionMap,
} satisfies Feature;

/** Passes the current ticket list to the modal, and closes it if the list is gone. */
const withTickets = modalForRecord(
  (state, { round, list }: TicketModalSettings) => getLotteryTicketBySlugSelect(round)(state)?.[list],
);

RegisterModal(ELotteryModalNames, { ticketListModal: withTickets(TicketModal) });

import type { Feature } from '@/core/feature';
import { RegisterModal } from '@/system/modals/registry';
import { windowAbout } from '@/system/modals/windowAbout';
import { LotteriesApi } from './api';
import { lotteriesEventActionMap } from './events';
import { ELotteryModalNames, type TicketWindow } from './modals';
import { lotteriesSaga } from './sagas';
import { TicketModal } from './screens/TicketModal';
import { getLotteryTicketBySlugSelect } from './selectors';

export const lotteries = {
  api: { Lotteries: LotteriesApi },
  workflows: lotteriesSaga,
  events: lotteriesEventActionMap,
} satisfies Feature;

const aboutTickets = windowAbout(
  (state, { round, list }: TicketWindow) => getLotteryTicketBySlugSelect(round)(state)?.[list],
);

RegisterModal(ELotteryModalNames, { ticketListModal: aboutTickets(TicketModal) });

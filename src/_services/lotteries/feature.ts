import type { Feature } from '@/core/feature';
import { RegisterModal } from '@/system/modals/registry';
import { LotteriesApi } from './api';
import { lotteriesEventActionMap } from './events';
import { ELotteryModalNames } from './modals';
import { lotteriesSaga } from './sagas';
import { TicketModal } from './screens/TicketModal';

export const lotteries = {
  api: { Lotteries: LotteriesApi },
  workflows: lotteriesSaga,
  events: lotteriesEventActionMap,
} satisfies Feature;

RegisterModal(ELotteryModalNames, { ticketListModal: TicketModal });

import { RegisterModal } from '@/system/modals/registry';
import { ELotteryModalNames } from './modals';
import { TicketModal } from './screens/TicketModal';

RegisterModal(ELotteryModalNames, { ticketListModal: TicketModal });

import { RegisterModal } from '@/system/modals/registry';
import { ELotteryModalNames } from './modals';

RegisterModal(ELotteryModalNames, {});

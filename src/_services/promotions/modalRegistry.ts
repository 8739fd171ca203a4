import { RegisterModal } from '@/system/modals/registry';
import { EPromotionsModalNames } from './modals';

RegisterModal(EPromotionsModalNames, {});

import { RegisterModal } from '@/system/modals/registry';
import { EPromoModalNames } from './modals';

RegisterModal(EPromoModalNames, {});

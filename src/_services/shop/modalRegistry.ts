import { RegisterModal } from '@/system/modals/registry';
import { EShopModalNames } from './modals';

RegisterModal(EShopModalNames, {});

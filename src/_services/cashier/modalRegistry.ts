import { placeholder } from '@/system/modals/placeholder';
import { RegisterModal } from '@/system/modals/registry';
import { ECashierModalNames } from './modals';

RegisterModal(ECashierModalNames, {
  userWalletsListModal: placeholder('Wallets'),
});

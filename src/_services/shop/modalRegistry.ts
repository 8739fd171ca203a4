import { later } from '@/app/later';
import { RegisterModal } from '@/system/modals/registry';
import { EShopModalNames } from './modals';

RegisterModal(EShopModalNames, { shopAcceptProduct: later('AcceptProduct') });

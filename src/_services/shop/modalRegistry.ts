/*
 * Connects the modal's name to the component that renders it, as a side effect of the import.
 */
import { RegisterModal } from '@/system/modals/registry';
import { EShopModalNames } from './modals';
import { AcceptProduct } from './screens/AcceptProduct';

RegisterModal(EShopModalNames, { shopAcceptProduct: AcceptProduct });

import { RegisterModal } from '@/system/modals/registry';
import { EVipModalNames } from './modals';

RegisterModal(EVipModalNames, {});

import { RegisterModal } from '@/system/modals/registry';
import { EProfileModalNames } from './modals';

RegisterModal(EProfileModalNames, {});

import { RegisterModal } from '@/system/modals/registry';
import { EVipModalNames } from './modals';
import { PerkInfo } from './screens/PerkInfo';

RegisterModal(EVipModalNames, { myVipPerkInfo: PerkInfo });

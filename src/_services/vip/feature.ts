import type { Feature } from '@/core/feature';
import { RegisterModal } from '@/system/modals/registry';
import { EVipModalNames } from './modals';
import { PerkInfo } from './screens/PerkInfo';

export const vip = {} satisfies Feature;

RegisterModal(EVipModalNames, { myVipPerkInfo: PerkInfo });

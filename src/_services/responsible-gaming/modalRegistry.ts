/*
 * Links each responsible gaming modal name to the component that renders it. The registration runs
 * as a side effect of importing this module, which exports nothing.
 */
import { RegisterModal } from '@/system/modals/registry';
import { EResponsibleGamingModalNames } from './modals';
import { GameRealityCheckModal } from './screens/GameRealityCheckModal';
import { PasswordCheckModal } from './screens/PasswordCheckModal';
import { ResponsibleGamingReminderModal } from './screens/ResponsibleGamingReminderModal';

RegisterModal(EResponsibleGamingModalNames, {
  passwordCheckModal: PasswordCheckModal,
  gameRealityCheckModal: GameRealityCheckModal,
  responsibleGamingReminderModal: ResponsibleGamingReminderModal,
});

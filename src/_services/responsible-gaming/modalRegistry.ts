import { placeholder } from '@/system/modals/placeholder';
import { RegisterModal } from '@/system/modals/registry';
import { EResponsibleGamingModalNames } from './modals';

RegisterModal(EResponsibleGamingModalNames, {
  responsibleGamingReminderModal: placeholder('Responsible gaming'),
});

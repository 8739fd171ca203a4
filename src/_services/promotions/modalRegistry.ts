/*
 * Links the sport quest modal's name to the component that draws it.
 */
import { RegisterModal } from '@/system/modals/registry';
import { EPromotionsModalNames } from './modals';
import { SportQuestModal } from './screens/SportQuestModal';

RegisterModal(EPromotionsModalNames, { sportQuestModal: SportQuestModal });

import { placeholder } from '@/system/modals/placeholder';
import { RegisterModal } from '@/system/modals/registry';
import { EPlayGamesModalNames } from './modals';

RegisterModal(EPlayGamesModalNames, {
  gameCurrencySelector: placeholder('Game currency'),
  gameCurrencyNotChosenModal: placeholder('Game currency'),
});

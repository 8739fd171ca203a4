import { creatorHideModalHook, creatorShowModalHook } from '@/system/modals/creators';

export const EPromotionsModalNames = {
  sportQuestModal: 'sportQuestModal',
};

export const usePromotionsModal = creatorShowModalHook();
export const usePromotionsModalClose = creatorHideModalHook();

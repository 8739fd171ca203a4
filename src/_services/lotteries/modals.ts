import { creatorHideModalHook, creatorShowModalHook } from '@/system/modals/creators';

export const ELotteryModalNames = {
  ticketListModal: 'ticketListModal',
};

export const useLotteryModal = creatorShowModalHook();
export const useLotteryModalClose = creatorHideModalHook();

import { creatorHideModalHook, creatorShowModalHook, modalName } from '@/system/modals/creators';

export const ELotteryModalNames = {
  ticketListModal: modalName<{ tickets: string[] }>('ticketListModal'),
};

export const useLotteryModal = creatorShowModalHook();
export const useLotteryModalClose = creatorHideModalHook();

import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
} from '@/system/modals/creators';

export const EPromoModalNames = {
  giftsDepositFulfilled: 'giftsDepositFulfilled',
  giftAttention: 'giftAttention',
  giftInfo: 'giftInfo',
  giftDetails: 'giftDetails',
  giftSelectGame: 'giftSelectGame',
  giftDialogSelectTournament: 'giftDialogSelectTournament',
  giftFreebetConditions: 'giftFreebetConditions',
  giftExtraCashBackCollect: 'giftExtraCashBackCollect',
  giftExtraCashBackActivated: 'giftExtraCashBackActivated',
  giftExtraCashBackDetails: 'giftExtraCashBackDetails',
  giftAntiLooserPresent: 'giftAntiLooserPresent',
  activeBonusRemove: 'activeBonusRemove',
  activeBonusSportWagering: 'activeBonusSportWagering',
  activeBonusHistoryDetails: 'activeBonusHistoryDetails',
};

export const usePromoModal = creatorShowModalHook();
export const usePromoModalClose = creatorHideModalHook();
export const sagaPromoModal = creatorSagaModal();
export const sagaPromoModalClose = creatorSagaModalClose();

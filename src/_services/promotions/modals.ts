import type { ByLang } from '@/core/media/types';
import { creatorHideModalHook, creatorShowModalHook, modalName } from '@/system/modals/creators';

export const EPromotionsModalNames = {
  /** The terms as the server's HTML, one for all languages or one for each. */
  sportQuestModal: modalName<{ description: string | ByLang<string> }>('sportQuestModal'),
};

export const usePromotionsModal = creatorShowModalHook();
export const usePromotionsModalClose = creatorHideModalHook();

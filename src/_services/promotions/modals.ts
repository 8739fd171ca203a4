/*
 * Names the promotions modals with the props they take, and creates the hooks that show and hide
 * modals.
 */
import type { ByLang } from '@/core/media/types';
import { creatorHideModalHook, creatorShowModalHook, modalName } from '@/system/modals/creators';

export const EPromotionsModalNames = {
  /** `description` holds the terms as HTML. */
  sportQuestModal: modalName<{ description: string | ByLang<string> }>('sportQuestModal'),
};

export const usePromotionsModal = creatorShowModalHook();
export const usePromotionsModalClose = creatorHideModalHook();

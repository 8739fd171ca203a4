import type { UserRecord } from '@/_services/user/records';
import { defineAction } from '@/core/redux/defineAction';

export enum EManagersActionTypes {
  INIT_SUPPORT_CHAT = '@managers/INIT_SUPPORT_CHAT',
  SET_SUPPORT_CHAT_BUTTON_STATE = '@managers/SET_SUPPORT_CHAT_BUTTON_STATE',
  SET_SUPPORT_CHAT_POPUP_STATE = '@managers/SET_SUPPORT_CHAT_POPUP_STATE',
}

export const initSupportChatAction = defineAction(EManagersActionTypes.INIT_SUPPORT_CHAT, (user: UserRecord) => ({
  user,
}));

/** Hides the chat button where it would cover a game or the trading terminal. */
export const setSupportChatButtonStateAction = defineAction(
  EManagersActionTypes.SET_SUPPORT_CHAT_BUTTON_STATE,
  (state: 'hide' | 'show') => ({ state }),
);

export const setSupportChatPopupStateAction = defineAction(
  EManagersActionTypes.SET_SUPPORT_CHAT_POPUP_STATE,
  (state: 'show') => ({ state }),
);

import { createReducer } from '@reduxjs/toolkit';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';
import { EPushChatConversationStatus, type PushChatState } from './types';

const initialState: PushChatState = {
  chatStatus: EPushChatConversationStatus.NONE,
  historyLoaded: false,
  messages: [],
  receiver: '',
};

export const pushChatReducer = createReducer(initialState, (builder) =>
  builder.addCase(userLoginSuccess, () => initialState).addCase(setUserLogout, () => initialState),
);

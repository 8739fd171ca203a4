import { createReducer } from '@reduxjs/toolkit';
import { EPushChatConversationStatus, type PushChatState } from './types';

const initialState: PushChatState = {
  chatStatus: EPushChatConversationStatus.NONE,
  historyLoaded: false,
  messages: [],
  receiver: '',
};

export const pushChatReducer = createReducer(initialState, () => {});

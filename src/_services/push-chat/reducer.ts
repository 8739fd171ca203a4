import { createReducer } from '@reduxjs/toolkit';
import { pushChatState } from './types';

export const pushChatReducer = createReducer(pushChatState, () => {});

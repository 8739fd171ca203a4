/*
 * Reads the parts of the push chat's state, and derives the number of unread messages.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';

export const getChatStatus = (state: RootState) => state.pushChat.chatStatus;
export const getChatMessages = (state: RootState) => state.pushChat.messages;
export const getWaitingMessages = (state: RootState) => state.pushChat.waiting;
export const getChatDraft = (state: RootState) => state.pushChat.draft;
export const getChatReceiver = (state: RootState) => state.pushChat.receiver;
export const getHistoryLoaded = (state: RootState) => state.pushChat.historyLoaded;

/**
 * Each call creates a selector with its own cache, so callers should keep the result instead of
 * calling this on every render. Service messages don't count.
 */
export const getChatMessagesUnreadSize = () =>
  createSelector(
    getChatMessages,
    (entries) => entries.filter((entry) => 'message' in entry && !entry.message.isRead).length,
  );

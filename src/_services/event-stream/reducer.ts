/*
 * Keeps the strip's items. A loaded list replaces them, while a live event goes in front.
 */
import { createReducer } from '@reduxjs/toolkit';
import { keepState } from '@/core/redux/reset';
import { insertNotificationStrip, setNotificationStrip } from './actions';
import { STRIP_SIZE } from './parsers';
import { eventStreamState } from './types';

// The events are public, and each contains its currency.
keepState('eventStream', 'onAnySessionChange');

export const eventStreamReducer = createReducer(eventStreamState, (builder) =>
  builder
    .addCase(setNotificationStrip, (state, { notificationStrip }) => {
      state.items = notificationStrip;
    })
    .addCase(insertNotificationStrip, (state, { notification }) => {
      // Removing an item with the same `customId` first means that applying the action again does
      // not duplicate the event.
      const others = state.items.filter(({ customId }) => customId !== notification.customId);
      // With six items stored, a new one makes seven, and the last one drops out.
      state.items = [notification, ...others].slice(0, STRIP_SIZE);
    }),
);

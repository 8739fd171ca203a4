import { createReducer } from '@reduxjs/toolkit';
import { keepState } from '@/core/redux/reset';
import { setFooterAction, setFooterStatusAction } from './actions';
import { footerState } from './types';

// The footer stays visible when the player or the language changes. A change of language resets only its status, so that
// it is fetched again.
const { status: _, ...contents } = footerState;
keepState('footer', {
  onSignIn: true,
  onSignOut: true,
  onCurrencyOrLanguageChange: Object.keys(contents) as (keyof typeof contents)[],
});

export const footerReducer = createReducer(footerState, (builder) =>
  builder
    .addCase(setFooterAction, ({ status }, { data }) => ({ ...data, status }))
    .addCase(setFooterStatusAction, (state, { status }) => {
      state.status = status;
    }),
);

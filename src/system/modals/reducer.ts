import { createReducer } from '@reduxjs/toolkit';
import { keepState } from '@/core/redux/reset';
import { currencyChanged } from '@/core/session/actions';
import { changeModal, hideModal, removeAllModal, setPrependSystemModal, setPushSystemModal } from './actions';
import { modalsSurvivingCurrencyChange } from './modalsSurvivingCurrencyChange';
import type { ModalRecord } from './types';

keepState('systemModal', 'onAnySessionChange');

const initialState: ModalRecord[] = [];

export const systemModalReducers = createReducer(initialState, (builder) =>
  builder
    .addCase(setPushSystemModal, (state, { modal }) => {
      if (!state.some(({ id }) => id === modal.id)) state.push(modal);
    })
    .addCase(setPrependSystemModal, (state, { modal }) => {
      state.unshift(modal);
    })
    .addCase(changeModal, (state, { modal }) => state.map((other) => (other.id === modal.id ? modal : other)))
    .addCase(hideModal, (state, { id }) => state.filter((modal) => modal.id !== id))
    .addCase(currencyChanged, (state) => state.filter(({ id }) => modalsSurvivingCurrencyChange.has(id)))
    .addCase(removeAllModal, () => initialState),
);

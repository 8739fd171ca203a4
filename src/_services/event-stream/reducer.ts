import { createReducer } from '@reduxjs/toolkit';
import type { EventStreamState } from './types';

const initialState: EventStreamState = { items: [] };

export const eventStreamReducer = createReducer(initialState, () => {});

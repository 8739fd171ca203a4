import { createReducer } from '@reduxjs/toolkit';
import { eventStreamState } from './types';

export const eventStreamReducer = createReducer(eventStreamState, () => {});

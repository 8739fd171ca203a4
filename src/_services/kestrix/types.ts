/*
 * Describes the terminal's part of the store and its initial value, which the reducer also returns
 * on clearing.
 */
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { KestrixData } from './records';

export interface KestrixState {
  kestrixData?: KestrixData;
  requestStatus: ERequestStatus;
}

export const kestrixState: KestrixState = { kestrixData: undefined, requestStatus: ERequestStatus.INIT };

export interface RebateState {
  /** Whether the rebate can be collected now. */
  available: boolean;
}

export const rebateState: RebateState = { available: false };

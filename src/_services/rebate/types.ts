export interface RebateState {
  /** The server allows an exchange now. */
  available: boolean;
}

export const rebateState: RebateState = { available: false };

import { ERequestStatus } from '@/core/redux/requestStatus';

/** What the trading terminal starts with. */
export interface KestrixData {
  allowed: boolean;
  /** Empty, or why the terminal is refused. */
  error?: string;
  game_js: string;
  frame_url?: string;
  game_session?: string;
  lang?: string;
  project_id?: string;
}

export interface KestrixState {
  kestrixData?: KestrixData;
  requestStatus: ERequestStatus;
}

export const kestrixState: KestrixState = { kestrixData: undefined, requestStatus: ERequestStatus.INIT };

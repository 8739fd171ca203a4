import type { CodeRefusal } from './notifications';

export interface ServerCodeAnswer {
  success?: boolean;
  /** Why not, with its characters escaped. */
  reason?: string;
  reason_cta?: CodeRefusal['reason_cta'];
}

import type { UserRecord } from '@/_services/user/records';
import type { InitDataChange } from '@/core/init-data/records';

/** How the server lets a player in. */
export interface SignInAnswer {
  user?: UserRecord;
  /** Where to go next. */
  redirect_url?: string;
  init_data_change?: InitDataChange;
}

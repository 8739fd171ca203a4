import type { UserRecord } from '@/_services/user/types';
import type { InitDataChange } from '@/core/init-data/types';

/** The server's error of one form field; `field` is the field's name in the form. */
export interface FieldError {
  field: string;
  error: string;
}

/** How the server lets a player in. */
export interface SignInAnswer {
  user?: UserRecord;
  /** Where to go next. */
  redirect_url?: string;
  init_data_change?: InitDataChange;
}

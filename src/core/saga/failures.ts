import type { Action } from '@reduxjs/toolkit';
import { defineAction } from '@/core/redux/defineAction';

/** Closes an error notice after a later attempt has succeeded. */
export const closeErrorNotice = defineAction('@saga/CLOSE_ERROR_NOTICE', (notice: Action) => ({ notice }));

/** Dispatched whenever the saga that handles an action fails, whether or not a notice is shown. */
export const actionFailed = defineAction('@saga/ACTION_FAILED', (failed: Action) => ({ failed }));

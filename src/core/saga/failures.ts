import type { Action } from '@reduxjs/toolkit';
import { defineAction } from '@/core/redux/defineAction';

/** Closes an error notice after a later attempt has succeeded. */
export const failureIsOver = defineAction('@saga/FAILURE_IS_OVER', (notice: Action) => ({ notice }));

/** Dispatched whenever the workflow of an action fails, whether or not a notice is shown. */
export const workFailed = defineAction('@saga/WORK_FAILED', (work: Action) => ({ work }));

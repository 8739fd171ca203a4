import type { Action } from '@reduxjs/toolkit';
import { defineAction } from '@/core/redux/defineAction';

/** What was told of a failure no longer holds: a later try has done it. */
export const failureIsOver = defineAction('@saga/FAILURE_IS_OVER', (notice: Action) => ({ notice }));

/** Any work that an action has begun has failed, whether the player hears of it or not. */
export const workFailed = defineAction('@saga/WORK_FAILED', (work: Action) => ({ work }));

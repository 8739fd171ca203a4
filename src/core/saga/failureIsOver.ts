import type { Action } from '@reduxjs/toolkit';
import { defineAction } from '@/core/redux/defineAction';

/** What was told of a failure no longer holds: a later try has done it. */
export const failureIsOver = defineAction('@saga/FAILURE_IS_OVER', (notice: Action) => ({ notice }));

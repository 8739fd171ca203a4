import type { SagaMiddleware } from 'redux-saga';
import { defineAction } from '@/core/redux/defineAction';
import type { SagaContext } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';

export enum ESystemActionTypes {
  UPDATE_SAGA_CONTEXT = '@@system/UPDATE_SAGA_CONTEXT',
}

export const updateSagaContext = defineAction(
  ESystemActionTypes.UPDATE_SAGA_CONTEXT,
  (change: Partial<SagaContext>) => ({ change }),
);

/** A workflow's own `setContext` would reach only its children, so this one asks the middleware. */
export function* sagaWithMiddlewareContext(middleware: SagaMiddleware<SagaContext>) {
  yield* takeEach(updateSagaContext, ({ change }) => middleware.setContext(change));
}

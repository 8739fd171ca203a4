import { defineAction } from '@/core/redux/defineAction';
import type { SagaContext } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';

export enum ESystemActionTypes {
  UPDATE_SAGA_CONTEXT = '@@system/UPDATE_SAGA_CONTEXT',
}

/** @public Replaces values of the context that all sagas share. */
export const updateSagaContext = defineAction(
  ESystemActionTypes.UPDATE_SAGA_CONTEXT,
  (change: Partial<SagaContext>) => ({ change }),
);

/** Changes the context of all sagas. `setContext` would change it only for this saga's children. */
export function* sagaWithMiddlewareContext(context: SagaContext) {
  yield* takeEach(updateSagaContext, ({ change }) => void Object.assign(context, change));
}

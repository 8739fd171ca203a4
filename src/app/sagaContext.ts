import { defineAction } from '@/core/redux/defineAction';
import type { SagaContext } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';

export enum ESystemActionTypes {
  UPDATE_SAGA_CONTEXT = '@@system/UPDATE_SAGA_CONTEXT',
}

/** @public Replaces some of what the workflows share. */
export const updateSagaContext = defineAction(
  ESystemActionTypes.UPDATE_SAGA_CONTEXT,
  (change: Partial<SagaContext>) => ({ change }),
);

/** A workflow's own `setContext` would reach only its children, so this one changes the record that all begin with. */
export function* sagaWithMiddlewareContext(context: SagaContext) {
  yield* takeEach(updateSagaContext, ({ change }) => void Object.assign(context, change));
}

import type { Action } from '@reduxjs/toolkit';

export interface ActionCreator<Type extends string, Args extends unknown[], Payload extends object> {
  (...args: Args): { type: Type } & Payload;
  type: Type;
  match(action: Action): action is { type: Type } & Payload;
}

/**
 * An action is a plain record: its type and, beside it, its payload fields.
 * Reducers (`addCase`) and workflows (`take…`) accept the creator itself and know the fields from it.
 */
export function defineAction<Type extends string>(type: Type): ActionCreator<Type, [], object>;
export function defineAction<Type extends string, Args extends unknown[], Payload extends object & { type?: never }>(
  type: Type,
  payload: (...args: Args) => Payload,
): ActionCreator<Type, Args, Payload>;
export function defineAction(type: string, payload?: (...args: unknown[]) => object) {
  const create = (...args: unknown[]) => ({ ...payload?.(...args), type });
  return Object.assign(create, {
    type,
    match: (action: Action) => action.type === type,
    // The workflow library recognises a creator by an own `toString`.
    toString: () => type,
  });
}

/** The types of all changes. */
export const changes = new Set<string>();

/**
 * As `defineAction`, for what changes a part of a record, such as an event or a save: it holds against the answer to an
 * older question, on which it is applied again (`changes.ts`). So twice must do the same as once.
 */
export const defineChange: typeof defineAction = (type: string, payload = () => ({})) => {
  changes.add(type);
  return defineAction(type, payload);
};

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

import type { Action } from '@reduxjs/toolkit';

export interface ActionCreator<Type extends string, Args extends unknown[], Payload extends object> {
  (...args: Args): { type: Type } & Payload;
  type: Type;
  match(action: Action): action is { type: Type } & Payload;
}

interface ActionOptions {
  /**
   * For patches: actions that change part of loaded data. They are applied again after a late response (`patchLog.ts`),
   * so applying one twice must have the same result as once.
   */
  reapplyAfterOlderResponses?: true;
}

export const patchTypes = new Set<string>();

/** Defines an action creator. The payload fields stand beside `type`, not in a `payload` object. */
export function defineAction<Type extends string>(type: Type): ActionCreator<Type, [], object>;
export function defineAction<Type extends string, Args extends unknown[], Payload extends object & { type?: never }>(
  type: Type,
  payload: (...args: Args) => Payload,
  options?: ActionOptions,
): ActionCreator<Type, Args, Payload>;
export function defineAction(
  type: string,
  payload?: (...args: unknown[]) => object,
  { reapplyAfterOlderResponses }: ActionOptions = {},
) {
  if (reapplyAfterOlderResponses) patchTypes.add(type);
  const create = (...args: unknown[]) => {
    const fields = payload?.(...args);
    // The store would freeze all that a list contains, which takes time, but skips frozen lists and records.
    for (const field of Object.values(fields ?? {})) {
      if (Array.isArray(field)) Object.freeze(field).forEach(Object.freeze);
    }
    return { ...fields, type };
  };
  return Object.assign(create, {
    type,
    match: (action: Action) => action.type === type,
    // redux-saga recognises an action creator by its own `toString`.
    toString: () => type,
  });
}

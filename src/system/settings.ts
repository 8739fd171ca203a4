/** What a window or a notification receives that needs nothing but its name. */
export type Nothing = Record<string, never>;

declare const given: unique symbol;

/** An id that knows what must be given with it. */
export type Name<Kind extends string, Settings> = string & { readonly [given]: { kind: Kind; settings: Settings } };

export type SettingsOf<Id> = Id extends Name<string, infer Settings> ? Settings : never;

/** Settings of modals and notifications that need none. */
export type NoSettings = Record<string, never>;

declare const brand: unique symbol;

/** The id of a modal or notification, with the type of its settings. */
export type Name<Kind extends string, Settings> = string & { readonly [brand]: { kind: Kind; settings: Settings } };

export type SettingsOf<Id> = Id extends Name<string, infer Settings> ? Settings : never;

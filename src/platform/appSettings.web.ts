/** A browser lets no page open its settings. */
export const openAppSettings = undefined;

import type { OnDemand } from './onDemand';

/** Undefined: a web page has no app store. */
export const onDemand = undefined as OnDemand | undefined;

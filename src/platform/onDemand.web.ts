import type { OnDemand } from './onDemand';

/** Absent: a page has no store that would keep files for it. */
export const onDemand = undefined as OnDemand | undefined;

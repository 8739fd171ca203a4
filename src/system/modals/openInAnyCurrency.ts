/** The windows in which the player chooses, types or must answer something, and which show no amounts or keep their sign. */
export const openInAnyCurrency = new Set<string>();

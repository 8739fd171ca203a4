import type { Demo, Situation } from '../feature';

export async function serveConsole(_demo: Demo, _situations: Situation[]) {}

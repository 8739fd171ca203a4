import type { Translations } from '../../feature';

/** What stands around a game. */
export const playTexts: Translations = {};

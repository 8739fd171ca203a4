import type { Translations } from '../../feature';

export const limitsTexts: Translations = {};

/*
 * Supplies an empty translation table, so it adds no texts.
 */
import type { Translations } from '../../feature';

export const profileTexts: Translations = {};

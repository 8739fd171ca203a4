/*
 * Joins the position API and its sagas into one object that must satisfy `Feature`.
 */
import type { Feature } from '@/core/feature';
import { GeoPosition } from './api';
import { geoPositionSagas } from './sagas';

export const geoPosition = {
  api: { GeoPosition },
  workflows: geoPositionSagas,
} satisfies Feature;

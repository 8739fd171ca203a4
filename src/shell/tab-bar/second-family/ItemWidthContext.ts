import { createContext } from 'react';
import type { DimensionValue } from 'react-native';

/** Every item takes the same share of the bar. */
export const ItemWidthContext = createContext<DimensionValue>('100%');

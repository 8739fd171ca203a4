import { createContext } from 'react';
import type { DimensionValue } from 'react-native';

/** Width of an item: all are equally wide. */
export const ItemWidthContext = createContext<DimensionValue>('100%');

import type { ComponentType } from 'react';
import { modalMap } from './modalMap';
import type { ModalMap, ModalProps } from './types';

/** `RegisterModal(EShopModalNames, { shopAcceptProduct: ShopAcceptProduct });` */
export function RegisterModal<Names extends Record<string, string>>(names: Names, windows: ModalMap<Names>) {
  const entries = Object.entries(windows) as [string, ComponentType<ModalProps<never>> | null][];
  for (const [key, window] of entries) modalMap.set(names[key] as string, window);
}

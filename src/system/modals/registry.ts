import type { ComponentType } from 'react';
import { modalMap } from './modalMap';
import type { ModalMap, ModalProps } from './types';

/** `RegisterModal(EShopModalNames, { shopAcceptProduct: ShopAcceptProduct });` */
export function RegisterModal<Names extends Record<string, string>>(names: Names, components: ModalMap<Names>) {
  const entries = Object.entries(components) as [string, ComponentType<ModalProps<never>> | null][];
  for (const [key, component] of entries) modalMap.set(names[key] as string, component);
}

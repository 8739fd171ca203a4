import { modalMap } from './modalMap';
import type { ModalMap } from './types';

export async function RegisterModal(map: ModalMap) {
  Object.assign(modalMap, map);
}

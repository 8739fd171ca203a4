import type { ModalMap } from './types';

export const modalMap: ModalMap = {};

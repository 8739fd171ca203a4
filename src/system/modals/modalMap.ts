import type { ComponentType } from 'react';
import type { ModalProps } from './types';

/** The window of each id, if it has a look. `never` accepts one of any settings: only the window itself knows them. */
export const modalMap = new Map<string, ComponentType<ModalProps<never>> | null>();

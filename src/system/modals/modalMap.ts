import type { ComponentType } from 'react';
import type { ModalProps } from './types';

/** The component for each modal id, or null if there is none yet. `never` because each has other settings. */
export const modalMap = new Map<string, ComponentType<ModalProps<never>> | null>();

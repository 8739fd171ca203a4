import { lazyPart } from '@/core/lazyPart';
import type { ModalComponent, ModalProps } from './types';

const ModalPlaceholder = lazyPart(async () => (await import('./ModalPlaceholder')).ModalPlaceholder);

/** Registered for a window whose feature is still to come: an id without a component would hide those behind it. */
export const placeholder =
  (title: string): ModalComponent =>
  (props: ModalProps) => <ModalPlaceholder {...props} title={title} />;

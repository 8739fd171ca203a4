import { later } from '@/app/later';
import type { ModalComponent, ModalProps } from './types';

const ModalPlaceholder = later('ModalPlaceholder');

/** Registered for a window whose feature is still to come: an id without a component would hide those behind it. */
export const placeholder =
  (title: string): ModalComponent =>
  (props: ModalProps) => <ModalPlaceholder {...props} title={title} />;

import { ModalPlaceholder } from './ModalPlaceholder';

/** Registered for a window whose feature is still to come: an id without a component would hide those behind it. */
export const placeholder =
  (title: string) =>
  ({ id }: { id: string }) => <ModalPlaceholder id={id} title={title} />;

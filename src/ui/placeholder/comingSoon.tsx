import { ScreenPlaceholder } from './ScreenPlaceholder';

/** A page whose feature is still to come. */
export const comingSoon = (title: string) => () => <ScreenPlaceholder title={title} />;

/** Do nothing: only in browsers can an embedded page cover the app. */
export const leaveFullScreen = () => {};
export const preventFullScreen = (): (() => void) | undefined => undefined;

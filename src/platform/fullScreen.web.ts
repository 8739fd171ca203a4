/** Names in Safari before 16.4. iPhones have neither: there only a video can fill the screen. */
interface OldSafari {
  webkitExitFullscreen?: () => void;
}

/** Ends the full screen of an embedded page, such as a game, which hides everything else. */
export function leaveFullScreen() {
  const page: Document & OldSafari = document;
  // Rejected if nothing fills the screen.
  if (page.exitFullscreen) page.exitFullscreen().catch(() => {});
  else page.webkitExitFullscreen?.();
}

/** Also keeps embedded pages from filling the screen until the returned function is called. */
export function preventFullScreen() {
  leaveFullScreen();
  // A game may ask for the full screen with every tap, and the last one may end after the call.
  document.addEventListener('fullscreenchange', leaveFullScreen);
  return () => document.removeEventListener('fullscreenchange', leaveFullScreen);
}

/** Does nothing: `public/index.html` shows the splash until `hideNativeSplash`. */
export function keepNativeSplash() {}

export function hideNativeSplash() {
  document.getElementById('splash')?.remove();
}

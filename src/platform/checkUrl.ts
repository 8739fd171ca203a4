const ALLOWED = ['http:', 'https:', 'mailto:', 'tel:'];

/** Returns the normalized URL. Throws if its scheme isn't allowed. */
export function checkUrl(url: string) {
  const { protocol, href } = new URL(url);
  if (!ALLOWED.includes(protocol)) throw new Error(`Scheme not allowed: ${protocol}`);
  return href;
}

/** Whether a URL or path leads to a web page. A `javascript:` URL would run inside the app. */
export function isWebUrl(address: string) {
  try {
    return /^https?:$/.test(new URL(address, 'https://app.invalid').protocol);
  } catch {
    return false;
  }
}

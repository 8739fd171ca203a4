const ALLOWED = ['http:', 'https:', 'mailto:', 'tel:'];

/** The address in its normal form, or an exception when its scheme may not be opened. */
export function checkAddress(url: string) {
  const { protocol, href } = new URL(url);
  if (!ALLOWED.includes(protocol)) throw new Error(`Not an address to open: ${protocol}`);
  return href;
}

/** Whether an address, which may begin with its path, leads to a page. A script would run as a part of the app. */
export function isPageAddress(address: string) {
  try {
    return /^https?:$/.test(new URL(address, 'https://app.invalid').protocol);
  } catch {
    return false;
  }
}

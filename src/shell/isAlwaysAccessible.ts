const pages = ['/language', '/termsandconditions', '/privacypolicy', '/dataprotectionpolicy'];

/** Returns whether players may open the page even while a form or a consent is required. */
export const isAlwaysAccessible = (pathname: string) => pages.some((page) => pathname.includes(page));

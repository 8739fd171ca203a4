const pages = ['/language', '/termsandconditions', '/privacypolicy', '/dataprotectionpolicy'];

/**
 * Returns whether the path is that of the language page or of a document that players have to accept. No redirect or
 * modal may keep them from it: they have to understand what they are asked.
 */
export const isAlwaysAccessible = (pathname: string) => pages.some((page) => pathname.includes(page));

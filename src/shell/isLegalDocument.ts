const legalDocuments = ['/termsandconditions', '/privacypolicy', '/dataprotectionpolicy'];

/**
 * Returns whether the path is that of a document that players have to accept. No redirect or modal may keep them from
 * reading it.
 */
export const isLegalDocument = (pathname: string) => legalDocuments.some((document) => pathname.includes(document));

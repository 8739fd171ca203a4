/** Only a browser's page has a title. */
export function usePageTitle(_?: string) {}

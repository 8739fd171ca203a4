let apiUrl = '';

/** The address of the chosen server, without a trailing "/"; empty until the start has chosen one. */
export function getApiUrl() {
  return apiUrl;
}

export function setApiUrl(url: string) {
  apiUrl = url;
}

let apiUrl = '';

/** The chosen server's URL, without a trailing "/". Empty until a server is chosen. */
export function getApiUrl() {
  return apiUrl;
}

export function setApiUrl(url: string) {
  apiUrl = url;
}

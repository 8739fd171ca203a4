/** Like `response.json()`. Chromium needs a third less time this way for a response of several MB. */
export const readJson = async (response: Response): Promise<unknown> =>
  JSON.parse(new TextDecoder().decode(await response.arrayBuffer()));

export const readJson = (response: Response): Promise<unknown> => response.json();

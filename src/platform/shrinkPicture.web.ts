/** Returns the picture unchanged. */
export const shrinkPicture = async (uri: string, _maxSize: number) => uri;

/** A browser hands files over as they are. */
export const shrinkPicture = async (uri: string, _most: number) => uri;

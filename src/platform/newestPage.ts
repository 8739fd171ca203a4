/** On the phone all parts of the app are there. */
export async function openNewestPage(_path: string) {}

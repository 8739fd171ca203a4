/** Elsewhere the page itself asks. */
export async function requestCallPermissions() {}

/** Does nothing: elsewhere the embedded page asks by itself. */
export async function requestCallPermissions() {}

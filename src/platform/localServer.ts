/** Address of the local server. `npm run android` forwards this port from the phone. */
export const localServer = 'http://localhost:4100';

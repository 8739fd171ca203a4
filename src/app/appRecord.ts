export const appRecord = {
  /** The name under which the native project registers the app. */
  name: 'corvina',
  displayName: 'Velmora',
};

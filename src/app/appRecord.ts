export const appRecord = {
  /** The name under which the phone's project starts the app. */
  name: 'corvina',
  displayName: 'Velmora',
};

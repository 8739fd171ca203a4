const { withMainApplication } = require('expo/config-plugins');

const CREATED = 'super.onCreate()\n';
const SET_STYLE = `    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_YES
    )\n`;

/** Forces dark mode before the window is created. Expo does so later, so that phones in light mode get white system bars. */
module.exports = function withStyleFromStart(config) {
  return withMainApplication(config, (project) => {
    const { modResults } = project;
    if (modResults.contents.includes(SET_STYLE)) return project;
    if (!modResults.contents.includes(CREATED)) throw new Error('The phone project has no onCreate to extend');
    modResults.contents = modResults.contents.replace(CREATED, CREATED + SET_STYLE);
    return project;
  });
};

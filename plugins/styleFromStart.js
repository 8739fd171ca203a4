const { withMainApplication } = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

const CREATED = 'super.onCreate()\n';
const SET_STYLE = `    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_YES
    )\n`;

/** Forces dark mode before the window is created. Expo does so later, so that phones in light mode get white system bars. */
module.exports = function withStyleFromStart(config) {
  return withMainApplication(config, (project) => replaceOnce(project, CREATED, CREATED + SET_STYLE));
};

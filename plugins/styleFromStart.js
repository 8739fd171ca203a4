const { withMainApplication } = require('expo/config-plugins');

const CREATED = 'super.onCreate()\n';
const SET_STYLE = `    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_YES
    )\n`;

/** Expo sets the dark style after the window has chosen its bars: a phone in light mode would get white ones. */
module.exports = function withStyleFromStart(config) {
  return withMainApplication(config, (project) => {
    const { modResults } = project;
    if (modResults.contents.includes(SET_STYLE)) return project;
    if (!modResults.contents.includes(CREATED)) throw new Error('The phone project starts in another way');
    modResults.contents = modResults.contents.replace(CREATED, CREATED + SET_STYLE);
    return project;
  });
};

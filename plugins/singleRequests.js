const { copyFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');

const FILE = 'SingleRequests.java';
const START = '    loadReactNative(this)\n';
const INSTALL = '    SingleRequests.install(this)\n';

/** Adds `SingleRequests` to the Android project. It must be installed before React Native starts. */
module.exports = function withSingleRequests(config) {
  const withClass = withDangerousMod(config, [
    'android',
    (project) => {
      const folder = join('app/src/main/java', ...project.android.package.split('.'));
      copyFileSync(join(__dirname, FILE), join(project.modRequest.platformProjectRoot, folder, FILE));
      return project;
    },
  ]);
  return withMainApplication(withClass, (project) => {
    const { modResults } = project;
    if (modResults.contents.includes(INSTALL)) return project;
    if (!modResults.contents.includes(START)) throw new Error('The phone project has no start of React Native');
    modResults.contents = modResults.contents.replace(START, INSTALL + START);
    return project;
  });
};

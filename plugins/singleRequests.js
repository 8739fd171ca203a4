const { copyFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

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
  return withMainApplication(withClass, (project) => replaceOnce(project, START, INSTALL + START));
};

/**
 * Copies a Java class into the Android project and adds the line that installs it to the main
 * application.
 */
const { readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

const FILE = 'SingleRequests.java';
const START = '    loadReactNative(this)\n';
const INSTALL = '    SingleRequests.install(this)\n';

/** Adds `SingleRequests` to the Android app's package. It must be installed before React Native starts. */
module.exports = function withSingleRequests(config) {
  const withClass = withDangerousMod(config, [
    'android',
    (project) => {
      const { package: name } = project.android;
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/java', ...name.split('.'));
      // The Java source is kept without a package line; it is put in front here to match the
      // folder, as 'a.b.c' goes to a/b/c.
      writeFileSync(join(folder, FILE), `package ${name};\n\n${readFileSync(join(__dirname, FILE), 'utf8')}`);
      return project;
    },
  ]);
  // The replacement holds both lines, so replaceOnce recognises an earlier run and doesn't add the
  // call twice.
  return withMainApplication(withClass, (project) => replaceOnce(project, START, INSTALL + START));
};

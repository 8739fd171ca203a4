const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** Renames the root component that the native projects start. Must match the name registered in the entry file. */
module.exports = function withComponentName(config, name) {
  const rename = (pattern) => (project) => {
    const { modResults } = project;
    if (!pattern.test(modResults.contents)) throw new Error('The phone project has no component name to replace');
    modResults.contents = modResults.contents.replace(pattern, (match) => match.replace(/"\w+"/, `"${name}"`));
    return project;
  };
  const onAndroid = withMainActivity(config, rename(/getMainComponentName\(\): String = "\w+"/));
  return withAppDelegate(onAndroid, rename(/withModuleName: "\w+"/));
};

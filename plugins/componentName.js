const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** The phone's project starts the component of this name; the entry registers it. */
module.exports = function withComponentName(config, name) {
  const rename = (pattern) => (project) => {
    const { modResults } = project;
    if (!pattern.test(modResults.contents)) throw new Error('The phone project names its component in another way');
    modResults.contents = modResults.contents.replace(pattern, (match) => match.replace(/"\w+"/, `"${name}"`));
    return project;
  };
  const onAndroid = withMainActivity(config, rename(/getMainComponentName\(\): String = "\w+"/));
  return withAppDelegate(onAndroid, rename(/withModuleName: "\w+"/));
};

const { withMainActivity } = require('expo/config-plugins');

const CLASS = 'class MainActivity : ReactActivity() {\n';
const KEEP_INTENT = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }\n\n`;

/**
 * A link that comes while the script isn't running yet is read from the activity's intent, which Android leaves as it
 * was. So a sign-in in the browser would be lost whenever Android has ended the app meanwhile.
 */
module.exports = function withNewestLink(config) {
  return withMainActivity(config, (project) => {
    const { modResults } = project;
    if (modResults.contents.includes(KEEP_INTENT)) return project;
    if (!modResults.contents.includes(CLASS)) throw new Error('The phone project declares its activity in another way');
    modResults.contents = modResults.contents.replace(CLASS, CLASS + KEEP_INTENT);
    return project;
  });
};

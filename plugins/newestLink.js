const { withMainActivity } = require('expo/config-plugins');

const CLASS = 'class MainActivity : ReactActivity() {\n';
const KEEP_INTENT = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }\n\n`;

/**
 * Keeps the newest intent on Android's activity. React Native reads the initial link from the activity's intent, which
 * Android doesn't update by itself: the link back from a browser sign-in would be lost if the app had been killed.
 */
module.exports = function withNewestLink(config) {
  return withMainActivity(config, (project) => {
    const { modResults } = project;
    if (modResults.contents.includes(KEEP_INTENT)) return project;
    if (!modResults.contents.includes(CLASS)) throw new Error('The phone project has no activity to extend');
    modResults.contents = modResults.contents.replace(CLASS, CLASS + KEEP_INTENT);
    return project;
  });
};

const { withMainActivity } = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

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
  return withMainActivity(config, (project) => replaceOnce(project, CLASS, CLASS + KEEP_INTENT));
};

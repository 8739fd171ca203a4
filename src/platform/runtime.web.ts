// Live reload finds the bundler by the page's first script, so it is set up while that runs.
if (__DEV__) require('expo/src/async-require/setup');
// A browser lacks only modules on demand.
require('expo/src/async-require');

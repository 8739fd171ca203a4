// Live reload finds the bundler's address by the page's first script, so it has to be set up while that runs.
if (__DEV__) require('expo/src/async-require/setup');
// Browsers lack only the bundler's dynamic imports.
require('expo/src/async-require');

// Missing in Safari before 16 and Chrome before 103. Without it, no request would be sent.
AbortSignal.timeout ??= (delay) => {
  const controller = new AbortController();
  setTimeout(() => controller.abort(), delay);
  return controller.signal;
};

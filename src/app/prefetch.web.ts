/** Of the bundler: fetches a module's script without running it. */
declare const __prefetchImport: (module: string) => void;

/** Fetches what the start needs side by side; each part still begins when its turn comes. */
export function prefetchApp() {
  __prefetchImport('@/core/global/G');
  __prefetchImport('./store');
  __prefetchImport('./App');
  __prefetchImport('@/shell/routes');
  __prefetchImport('@/_services/lobby/screens/CasinoHomePage');
  __prefetchImport('@/_services/lobby/belowFold');
}

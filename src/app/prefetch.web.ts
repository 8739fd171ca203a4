/** Provided by the bundler: downloads a module's script without running it. */
declare const __prefetchImport: (module: string) => void;

/** Downloads the scripts for the start in parallel. They still run one after another. */
export function prefetchApp() {
  __prefetchImport('./store');
  __prefetchImport('./App');
  __prefetchImport('@/shell/routes');
  __prefetchImport('@/_services/lobby/screens/CasinoHomePage');
  __prefetchImport('@/_services/lobby/belowFold');
}

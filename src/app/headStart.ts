import { onReachability } from '@/platform/reachability';
import { chooseServer } from './chooseServer';
import { prefetchApp } from './prefetch';

// Starts requests while the rest of the script still loads. Browsers limit parallel connections, so the most important
// comes first.
chooseServer();
// The splash waits for the network state. Without a listener it would have to be determined again.
onReachability(() => {});
prefetchApp();

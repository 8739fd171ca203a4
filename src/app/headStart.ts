import { onReachability } from '@/platform/reachability';
import { chooseServer } from './chooseServer';
import { prefetchApp } from './prefetch';

// While the network answers the rest of the script begins. A browser has few connections to share: what matters most
// comes first.
chooseServer();
// The splash asks nothing of the server before it knows of the network; while someone listens, that stays known.
onReachability(() => {});
prefetchApp();

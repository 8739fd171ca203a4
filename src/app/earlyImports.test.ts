import { getGlobalRecord } from '@/core/global/globalRecord';
import '@/shell/splash/OfflineBeforeStart';
import './PreApp';

it('does not create the global record before a server is chosen: it would contain an empty URL', () => {
  expect(getGlobalRecord()).toBeUndefined();
});

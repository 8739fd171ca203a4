import { getGlobalRecord } from '@/core/global/globalRecord';
import '@/shell/splash/OfflineBeforeStart';
import './PreApp';

it('needs no global record before the server is chosen: one built now would keep an empty address', () => {
  expect(getGlobalRecord()).toBeUndefined();
});

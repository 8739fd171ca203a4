import { PermissionsAndroid } from 'react-native';
import { logFailure } from '@/core/log';

const { CAMERA, RECORD_AUDIO } = PermissionsAndroid.PERMISSIONS;

/** What a video call in an embedded page needs. Who refuses can still write. */
export async function requestCallPermissions() {
  for (const permission of [CAMERA, RECORD_AUDIO]) await PermissionsAndroid.request(permission).catch(logFailure);
}

import { PermissionsAndroid } from 'react-native';
import { logFailure } from '@/core/log';

const { CAMERA, RECORD_AUDIO } = PermissionsAndroid.PERMISSIONS;

/** Asks for camera and microphone, for a video call in an embedded page. Text chat works without them. */
export async function requestCallPermissions() {
  for (const permission of [CAMERA, RECORD_AUDIO]) await PermissionsAndroid.request(permission).catch(logFailure);
}

import {
  applicationId,
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import Constants from 'expo-constants';
import { brand, modelName, osName, osVersion } from 'expo-device';
import { Platform } from 'react-native';

const version = nativeApplicationVersion ?? '';
const buildNumber = nativeBuildVersion ?? '';

/** Phone and app information for the server's headers. */
export const device = {
  brand: toAscii(brand),
  model: toAscii(modelName),
  systemName: osName ?? '',
  systemVersion: osVersion ?? '',
  bundleId: applicationId ?? '',
  version,
  buildNumber,
  readableVersion: `${version}.${buildNumber}`,

  getUserAgent: async () => toAscii(await Constants.getWebViewUserAgentAsync()),

  getUniqueId: async () => (Platform.OS === 'android' ? getAndroidId() : await getIosIdForVendorAsync()) ?? '',
};

/** HTTP headers take only ASCII, and some phones have names in other scripts. */
function toAscii(name: string | null) {
  return (name ?? '').replace(/[^ -~]/g, '');
}

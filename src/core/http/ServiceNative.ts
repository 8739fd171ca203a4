import { Platform } from 'react-native';
import { getApiUrl } from '@/core/global/apiUrl';
import { device } from '@/platform/device';
import { openUrl } from '@/platform/openUrl';
import { ServiceBase } from './ServiceBase';

/** The HTTP service of the app. Sends headers about the device, and `redirectToUrl` opens the phone's browser. */
export class ServiceNative extends ServiceBase {
  constructor() {
    super();
    device.getUserAgent().then((userAgent) => this.headers.set('User-Agent', `${userAgent} RN-${Platform.OS}`));
    device.getUniqueId().then((id) => this.headers.set('Device-Id', id));
  }

  override async redirectToUrl(address: string) {
    // The server's URL may contain a path, which a leading "/" would replace. "//" stays: another host follows it.
    const url = new URL(address.replace(/^\/(?!\/)/, ''), `${getApiUrl()}/`);
    // Makes the server return to the installed app instead of the browser.
    if (Platform.OS !== 'web') url.searchParams.append('app', 'velmora');
    await openUrl(url.href);
  }

  protected override createHeaders() {
    return new Headers({
      'Content-Type': 'application/json',
      Referer: this.URL,
      'User-Agent': ` RN-${Platform.OS}`, // The constructor adds the device's own user agent.
      'X-App-Device': `${device.brand} ${device.model}`,
      'X-App-Name': device.bundleId,
      'X-App-OS': `${device.systemName} ${device.systemVersion}`,
      'X-App-Version': device.readableVersion,
      'X-Jsapi-Lang': '', // This header and `X-Xsrftoken` are set later.
      'X-Requested-With': 'XMLHttpRequest',
      'X-Xsrftoken': '',
      appVersion: device.version,
      buildNumber: device.buildNumber,
    });
  }
}

/** The instance that all API classes except `Vantor` share. */
export const APIService = new ServiceNative();

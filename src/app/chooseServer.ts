import { setApiUrl } from '@/core/global/apiUrl';
import { APIService, ServiceNative } from '@/core/http/ServiceNative';
import { logError } from '@/core/log';
import { settings } from '@/core/settings';
import { setPingServer } from '@/platform/reachability';
import { isSigned } from '@/platform/signature';

/** In ms, for each mirror. */
const RESPONSE_TIMEOUT = 15_000;

let runningChoice: Promise<boolean> | undefined;

/** Chooses the first mirror with a valid signature. Returns whether there is one. */
export function chooseServer() {
  runningChoice ??= tryMirrors().finally(() => {
    runningChoice = undefined;
  });
  return runningChoice;
}

async function tryMirrors() {
  for (const mirror of settings.mirrors) {
    if (await hasValidSignature(mirror)) {
      setApiUrl(mirror);
      // This shared instance already exists, with an earlier address.
      APIService.BaseAndReferer = mirror;
      setPingServer(mirror);
      return true;
    }
  }
  return false;
}

async function hasValidSignature(mirror: string) {
  // The current time, so that old responses can't be replayed.
  const text = String(Date.now());
  try {
    const url = `${mirror}/signature/?x=${text}`;
    const { body } = await new ServiceNative().getDataRaw<{ x?: string }>(url, RESPONSE_TIMEOUT);
    if (!body?.x) return false;
    return isSigned({ certificate: settings.mirrorCertificate, text, signature: body.x });
  } catch (error) {
    logError(`Error ${mirror}:`, error);
    return false;
  }
}

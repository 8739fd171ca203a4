import { setApiUrl } from '@/core/global/apiUrl';
import { APIService, ServiceNative } from '@/core/http/ServiceNative';
import { logError } from '@/core/log';
import { settings } from '@/core/settings';
import { setPingServer } from '@/platform/reachability';
import { verifySignature } from '@/platform/rsa';

const PROBE_TIME = 15_000;

let choice: Promise<boolean> | undefined;

/**
 * Takes the first mirror behind which our server proves to stand. Answers whether there is one. Whoever asks meanwhile
 * waits for the same answer.
 */
export function chooseServer() {
  choice ??= askMirrors().finally(() => {
    choice = undefined;
  });
  return choice;
}

async function askMirrors() {
  for (const mirror of settings.mirrors) {
    if (await isOurs(mirror)) {
      setApiUrl(mirror);
      APIService.BaseAndReferer = mirror;
      setPingServer(mirror);
      return true;
    }
  }
  return false;
}

/** Our server signs the time that it is sent, so that a recorded answer is worth nothing. */
async function isOurs(mirror: string) {
  const text = String(Date.now());
  try {
    const { body } = await new ServiceNative().getDataRaw<{ x?: string }>(`${mirror}/signature/?x=${text}`, PROBE_TIME);
    if (!body?.x) return false;
    return await verifySignature({ certificate: settings.mirrorCertificate, text, signature: body.x });
  } catch (error) {
    logError(`Error ${mirror}:`, error);
    return false;
  }
}

import { randomUUID } from 'node:crypto';
import { linkSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { md, pki, random, util } from 'node-forge';

const folder = join(__dirname, '..', '.local');
const bundleFile = join(folder, 'mirror-key.pem');
/** The app's builds include this certificate. */
const certificateFile = join(folder, 'mirror-certificate.pem');

export interface MirrorKeys {
  certificate: string;
  /** Returns the RSA-SHA1 signature in Base64. */
  sign(text: string): string;
}

/** Returns the key pair that identifies this server to the app. It is created on first use. */
export function mirrorKeys(): MirrorKeys {
  const bundle = readOrCreateBundle();
  const certificate = bundle.slice(bundle.indexOf('-----BEGIN CERTIFICATE'));
  const key = pki.privateKeyFromPem(bundle.slice(0, bundle.length - certificate.length)) as pki.rsa.PrivateKey;
  return {
    certificate,
    sign: (text) => util.encode64(key.sign(md.sha1.create().update(text, 'utf8'))),
  };
}

function readOrCreateBundle() {
  try {
    return readFileSync(bundleFile, 'utf8');
  } catch {
    mkdirSync(folder, { recursive: true });
  }
  // Servers may start in parallel. `linkSync` doesn't overwrite files, so they all use the first key.
  const draft = join(folder, `${randomUUID()}.tmp`);
  writeFileSync(draft, createBundle(), { mode: 0o600 });
  try {
    linkSync(draft, bundleFile);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
  } finally {
    rmSync(draft);
  }
  return readFileSync(bundleFile, 'utf8');
}

function createBundle() {
  // As short as the platform's key. With its own random numbers the library accepts that; Node.js doesn't.
  const { privateKey, publicKey } = pki.rsa.generateKeyPair({ bits: 384, prng: random });
  const certificate = pki.createCertificate();
  const name = [{ name: 'commonName', value: 'Velmora local server' }];
  certificate.publicKey = publicKey;
  certificate.serialNumber = '01';
  certificate.validity.notAfter.setFullYear(certificate.validity.notBefore.getFullYear() + 20);
  certificate.setSubject(name);
  certificate.setIssuer(name);
  certificate.sign(privateKey);
  return (pki.privateKeyToPem(privateKey) + pki.certificateToPem(certificate)).replaceAll('\r', '');
}

/** Writes the certificate to its own file, for the app's builds, and returns the path. */
function writeCertificate() {
  const draft = join(folder, `${randomUUID()}.tmp`);
  const { certificate } = mirrorKeys();
  writeFileSync(draft, certificate);
  renameSync(draft, certificateFile);
  return certificateFile;
}

if (require.main === module) {
  console.log(writeCertificate());
}

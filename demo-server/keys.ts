import { createPrivateKey, createSign, generateKeyPairSync, randomUUID } from 'node:crypto';
import { linkSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { md, pki } from 'node-forge';

const folder = join(__dirname, '..', '.local');
const bundleFile = join(folder, 'mirror-key.pem');
/** The builds of the app take the certificate from here. */
const certificateFile = join(folder, 'mirror-certificate.pem');

export interface MirrorKeys {
  certificate: string;
  /** Base64 of the RSA signature with SHA-1, as the app checks it. */
  sign(text: string): string;
}

/** The key pair by which the app recognises this server; made on first use, the same ever after. */
export function mirrorKeys(): MirrorKeys {
  const bundle = readOrMake();
  const certificate = bundle.slice(bundle.indexOf('-----BEGIN CERTIFICATE'));
  const key = createPrivateKey(bundle.slice(0, bundle.length - certificate.length));
  return {
    certificate,
    sign: (text) => createSign('RSA-SHA1').update(text, 'utf8').sign(key, 'base64'),
  };
}

function readOrMake() {
  try {
    return readFileSync(bundleFile, 'utf8');
  } catch {
    mkdirSync(folder, { recursive: true });
  }
  // Many may start at once. A link can't replace a file, so the first one wins and all read the same.
  const draft = join(folder, `${randomUUID()}.tmp`);
  writeFileSync(draft, makeBundle(), { mode: 0o600 });
  try {
    linkSync(draft, bundleFile);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
  } finally {
    rmSync(draft);
  }
  return readFileSync(bundleFile, 'utf8');
}

function makeBundle() {
  const { privateKey, publicKey } = generateKeyPairSync('rsa', {
    modulusLength: 2048,
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
    publicKeyEncoding: { type: 'spki', format: 'pem' },
  });
  const certificate = pki.createCertificate();
  const name = [{ name: 'commonName', value: 'Velmora local server' }];
  certificate.publicKey = pki.publicKeyFromPem(publicKey);
  certificate.serialNumber = '01';
  certificate.validity.notAfter.setFullYear(certificate.validity.notBefore.getFullYear() + 20);
  certificate.setSubject(name);
  certificate.setIssuer(name);
  certificate.sign(pki.privateKeyFromPem(privateKey), md.sha256.create());
  return privateKey + pki.certificateToPem(certificate).replaceAll('\r', '');
}

/** Writes the certificate to its own file, for the builds, and gives its path. */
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

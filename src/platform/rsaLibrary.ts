import forge from 'node-forge/lib/forge';
import 'node-forge/lib/rsa';
import 'node-forge/lib/sha1';

export interface SignedText {
  /** PEM; line breaks may have been replaced by spaces. */
  certificate: string;
  text: string;
  /** SHA1withRSA signature in Base64. */
  signature: string;
}

/** Whether the text was signed with the certificate's key. Throws if the signature is malformed. */
export async function verifySignature({ certificate, text, signature }: SignedText) {
  const digest = forge.md.sha1.create().update(text, 'utf8').digest().getBytes();
  return readPublicKey(certificate).verify(digest, forge.util.decode64(signature));
}

/** Finds the key without forge's own certificate parser, which would add much code. */
function readPublicKey(certificate: string) {
  const content = forge.util.decode64(certificate.replace(/-----[^-]+-----|\s+/g, ''));
  const [body] = readFields(forge.asn1.fromDer(content));
  const fields = readFields(body);
  // The key is the sixth field after the version. Certificates of version 1 have no version field.
  const hasVersion = fields[0]?.tagClass === forge.asn1.Class.CONTEXT_SPECIFIC;
  const key = fields[hasVersion ? 6 : 5];
  if (!key) throw new Error('Not a certificate');
  return forge.pki.publicKeyFromAsn1(key) as forge.pki.rsa.PublicKey;
}

function readFields(node?: forge.asn1.Asn1) {
  return Array.isArray(node?.value) ? node.value : [];
}

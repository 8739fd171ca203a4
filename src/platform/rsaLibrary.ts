import forge from 'node-forge/lib/forge';
import 'node-forge/lib/rsa';
import 'node-forge/lib/sha1';

export interface SignedText {
  /** X.509 in PEM form; its line breaks may have become blanks. */
  certificate: string;
  text: string;
  /** Base64 of a signature "SHA1withRSA". */
  signature: string;
}

/** Whether the certificate's owner signed the text. Fails when the signature is no signature at all. */
export async function verifySignature({ certificate, text, signature }: SignedText) {
  const digest = forge.md.sha1.create().update(text, 'utf8').digest().getBytes();
  return readPublicKey(certificate).verify(digest, forge.util.decode64(signature));
}

function readPublicKey(certificate: string) {
  const content = forge.util.decode64(certificate.replace(/-----[^-]+-----|\s+/g, ''));
  const [body] = fieldsOf(forge.asn1.fromDer(content));
  const fields = fieldsOf(body);
  // Only the newer form begins with its version; the key is the sixth field after it.
  const hasVersion = fields[0]?.tagClass === forge.asn1.Class.CONTEXT_SPECIFIC;
  const key = fields[hasVersion ? 6 : 5];
  if (!key) throw new Error('Not a certificate');
  return forge.pki.publicKeyFromAsn1(key) as forge.pki.rsa.PublicKey;
}

function fieldsOf(node?: forge.asn1.Asn1) {
  return Array.isArray(node?.value) ? node.value : [];
}

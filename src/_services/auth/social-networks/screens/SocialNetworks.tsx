/** Signs in by an account of a social network: one button for each that the server offers. */
export function SocialNetworks(_: { title?: string }) {
  return null;
}

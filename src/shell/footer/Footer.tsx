/** Closes the content of a page. */
export function Footer() {
  return null;
}

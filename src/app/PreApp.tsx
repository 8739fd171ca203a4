export function PreApp() {
  return null;
}

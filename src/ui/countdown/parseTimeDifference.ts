/** Whole seconds as days, hours, minutes and seconds, each a text of at least two digits. */
export function parseTimeDifference(seconds: number) {
  return {
    days: toText(seconds / 86_400),
    hours: toText((seconds / 3600) % 24),
    minutes: toText((seconds / 60) % 60),
    seconds: toText(seconds % 60),
  };
}

function toText(part: number) {
  return part < 0 ? '0' : String(Math.floor(part)).padStart(2, '0');
}

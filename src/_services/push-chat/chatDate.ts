/** The server's "2024-03-05 09:07:00" as the phone's own time, or nothing that could be shown. */
export function readChatDate(date?: string | number | null) {
  const read = new Date(typeof date === 'string' ? date.replace(' ', 'T') : (date ?? Number.NaN));
  return Number.isNaN(read.getTime()) ? undefined : read;
}

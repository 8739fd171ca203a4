/** Reads `length` bytes of a file from `offset`. */
export type ReadBytes = (offset: number, length: number) => Uint8Array;

// Constants of the zip format.
const END_SIGNATURE = 0x06054b50;
const END_LENGTH = 22;
const LONGEST_COMMENT = 0xffff;
const ENTRY_SIGNATURE = 0x02014b50;
const ENTRY_LENGTH = 46;

/** Reads the names of all entries from a zip file's central directory, without extracting it. */
export function readEntryNames(size: number, read: ReadBytes) {
  const tail = read(Math.max(size - END_LENGTH - LONGEST_COMMENT, 0), Math.min(size, END_LENGTH + LONGEST_COMMENT));
  const tailView = new DataView(tail.buffer, tail.byteOffset, tail.length);
  // The end record says where the list of entries is. Only a comment can follow it, so the search starts at the end.
  let end = tail.length - END_LENGTH;
  while (end >= 0 && tailView.getUint32(end, true) !== END_SIGNATURE) end--;
  if (end < 0) throw new Error('This is no zip file');

  // Offset and length of the list of entries.
  const list = read(tailView.getUint32(end + 16, true), tailView.getUint32(end + 12, true));
  const view = new DataView(list.buffer, list.byteOffset, list.length);
  const names: string[] = [];
  for (let entry = 0; entry + ENTRY_LENGTH <= list.length; ) {
    if (view.getUint32(entry, true) !== ENTRY_SIGNATURE) throw new Error('The zip file is damaged');
    // An entry ends with three fields of variable length.
    const nameLength = view.getUint16(entry + 28, true);
    const extraLength = view.getUint16(entry + 30, true);
    const commentLength = view.getUint16(entry + 32, true);
    names.push(String.fromCharCode(...list.subarray(entry + ENTRY_LENGTH, entry + ENTRY_LENGTH + nameLength)));
    entry += ENTRY_LENGTH + nameLength + extraLength + commentLength;
  }
  return names;
}

/** Whether an entry would be extracted outside the target folder. */
export const leavesFolder = (name: string) => /^([/\\]|[a-z]:)|(^|[/\\])\.\.([/\\]|$)/i.test(name);

import { leavesFolder, readEntryNames } from './zipEntries';

/** Builds a zip file with these entry names and no contents. */
function zipOf(...names: string[]) {
  const entries = names.map((name) => {
    const entry = Buffer.alloc(46 + name.length);
    entry.writeUInt32LE(0x02014b50);
    entry.writeUInt16LE(name.length, 28);
    entry.write(name, 46);
    return entry;
  });
  const list = Buffer.concat(entries);
  const end = Buffer.alloc(22 + 5);
  end.writeUInt32LE(0x06054b50);
  end.writeUInt32LE(list.length, 12);
  end.writeUInt32LE(0, 16);
  end.writeUInt16LE(5, 20);
  return Buffer.concat([list, end]);
}

it('detects entries outside the target folder', () => {
  const zip = zipOf('index.html', 'a..b/c.js', '../up', 'deep/../../up', '/root', 'C:\\disk', 'deep/..');
  const names = readEntryNames(zip.length, (offset, length) => zip.subarray(offset, offset + length));
  expect(names.filter((name) => !leavesFolder(name))).toEqual(['index.html', 'a..b/c.js']);
  expect(() => readEntryNames(4, () => Buffer.from('text'))).toThrow();
});

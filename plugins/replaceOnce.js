/** Replaces `anchor` in a source file of the native project, unless an earlier run has done so. */
module.exports = function replaceOnce(project, anchor, replacement) {
  const { modResults } = project;
  if (modResults.contents.includes(replacement)) return project;
  if (!modResults.contents.includes(anchor)) throw new Error(`The phone project has no "${anchor.trim()}" to extend`);
  modResults.contents = modResults.contents.replace(anchor, replacement);
  return project;
};

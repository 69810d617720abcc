/** Adds a text to a file of the generated projects, right after the first match of `anchor`. */
module.exports = function insertAfter(file, anchor, text) {
  if (file.contents.includes(text)) return;
  if (!anchor.test(file.contents)) throw new Error(`No ${anchor} in the project's template`);
  file.contents = file.contents.replace(anchor, (found) => found + text);
};

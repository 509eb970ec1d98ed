const { readFileSync } = require('node:fs');
const path = require('node:path');
const { transform } = require('@expo/metro-config/babel-transformer');

/** Pages and libraries made for browsers become modules whose default export is their text; tables in Base64. */
function textOf({ filename, src, options }) {
  if (/\.(html|min\.mjs)$/.test(filename)) return src;
  if (filename.endsWith('.bcmap')) return readFileSync(path.resolve(options.projectRoot, filename), 'base64');
}

exports.transform = (file) => {
  const text = textOf(file);
  return transform(text === undefined ? file : { ...file, src: `export default ${JSON.stringify(text)}` });
};

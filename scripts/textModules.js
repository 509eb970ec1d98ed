const { transform } = require('@expo/metro-config/babel-transformer');

/** Pages and libraries made for browsers become modules whose default export is their text. */
const isText = (filename) => /\.(html|min\.mjs)$/.test(filename);

exports.transform = (file) =>
  transform(isText(file.filename) ? { ...file, src: `export default ${JSON.stringify(file.src)}` } : file);

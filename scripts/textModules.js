const { readFileSync } = require('node:fs');
const path = require('node:path');
const babel = require('@babel/core');
const { transform } = require('@expo/metro-config/babel-transformer');

/** Some phones keep the web view that they came with: of newer language, these are what one of 2021 can't read. */
const plugins = [
  '@babel/plugin-transform-class-static-block',
  '@babel/plugin-transform-private-property-in-object',
].map((name) => require.resolve(name));
const translate = (script) =>
  babel.transformSync(script, { plugins, babelrc: false, configFile: false, compact: true }).code;

const SCRIPTS = /(<script[^>]*>)(.*?)(?=<\/script>)/gs;

/** Pages and libraries made for browsers become modules whose default export is their text; tables and programs in Base64. */
function textOf({ filename, src, options }) {
  if (filename.endsWith('.html'))
    return src.replace(SCRIPTS, (_, start, script) => start + translate(script));
  // A text lies nowhere.
  if (filename.endsWith('.min.mjs')) return translate(src.replaceAll('import.meta.url', '""'));
  if (/\.(bcmap|wasm)$/.test(filename))
    return readFileSync(path.resolve(options.projectRoot, filename), 'base64');
}

exports.transform = (file) => {
  const text = textOf(file);
  return transform(text === undefined ? file : { ...file, src: `export default ${JSON.stringify(text)}` });
};

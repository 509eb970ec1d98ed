const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { deploymentModule } = require('./scripts/deployment');
const { writeLicences } = require('./scripts/licences');

const config = getDefaultConfig(__dirname);

// What runs inside a web view is handed to it as text.
config.transformer.babelTransformerPath = path.resolve(__dirname, 'scripts/textModules.js');
const texts = ['html', 'bcmap', 'wasm'];
config.resolver.assetExts = config.resolver.assetExts.filter((extension) => !texts.includes(extension));
config.resolver.sourceExts.push(...texts);

// They go along with each build as a file of their own.
writeLicences();
config.resolver.assetExts.push('txt');

const deployment = deploymentModule();
const { resolveRequest } = config.resolver;
// Lists whose scrolling moves something else by itself: nobody uses them, and browsers would fetch them first.
const unused = /\/components\/Animated(Flat|Section)List$/;
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === '@deployment') return { type: 'sourceFile', filePath: deployment };
  if (platform === 'web' && unused.test(name)) return { type: 'empty' };
  return (resolveRequest ?? context.resolveRequest)(context, name, platform);
};

module.exports = config;

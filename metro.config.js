const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// What runs inside a web view is handed to it as text.
config.transformer.babelTransformerPath = path.resolve(__dirname, 'scripts/textModules.js');
config.resolver.assetExts = config.resolver.assetExts.filter((extension) => extension !== 'html');
config.resolver.sourceExts.push('html', 'bcmap');

// The file that names hosts and keys is chosen when the app is built.
const deployment = path.resolve(__dirname, process.env.PLUMGROVE_DEPLOYMENT ?? 'deployment/local.ts');
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) =>
  name === '@deployment'
    ? { type: 'sourceFile', filePath: deployment }
    : (resolveRequest ?? context.resolveRequest)(context, name, platform);

module.exports = config;

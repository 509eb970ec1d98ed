const path = require('node:path');
const { require: requireTyped } = require('tsx/cjs/api');

/** The file that names hosts and keys is chosen when the app is built. */
const deploymentFile = path.resolve(
  __dirname,
  '..',
  process.env.PLUMGROVE_DEPLOYMENT ?? 'deployment/local.ts',
);

/** @returns {import('../deployment/types').Deployment} */
const readDeployment = () => requireTyped(deploymentFile, __filename).deployment;

module.exports = { deploymentFile, readDeployment };

const { createHash } = require('node:crypto');
const { existsSync, mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { require: requireTyped } = require('tsx/cjs/api');

const root = path.resolve(__dirname, '..');
const localFile = path.join(root, 'deployment/local.ts');
const load = (file) => requireTyped(file, __filename);

/** Expo tells one of this name without a stack, and would put words of its own before it. */
const fault = (/** @type {string} */ what) =>
  Object.assign(new Error(what), { name: 'ConfigError', toString: () => what });

function chosenFile() {
  const name = process.env.PLUMGROVE_DEPLOYMENT;
  if (!name)
    throw fault(
      'Name the file of your settings: PLUMGROVE_DEPLOYMENT=../ours.ts\n' +
        'With deployment/local.ts the app only works beside the cloud on this machine.',
    );
  const file = path.resolve(root, name);
  if (!existsSync(file)) throw fault(`There is no file ${file}: PLUMGROVE_DEPLOYMENT names it.`);
  return file;
}
/** The file that names hosts and keys is chosen when the app is built. */
const deploymentFile = chosenFile();

function settingsIn(file) {
  try {
    return load(file).deployment;
  } catch ({ message }) {
    throw fault(`${file} can’t be read. ${message}`);
  }
}
/** @returns {import('../deployment/types').Deployment} */
function readDeployment() {
  const deployment = settingsIn(deploymentFile);
  if (deploymentFile === localFile) return deployment;
  const faults = load('../deployment/faults').faultsOf(deployment);
  if (faults.length) throw fault(`Mend these settings in ${deploymentFile}:\n  ${faults.join('\n  ')}`);
  return deployment;
}

/** What the app imports. A bundle takes nothing from outside the project, so that gets a copy of what was found. */
function deploymentModule() {
  if (deploymentFile === localFile) return localFile;
  const text = JSON.stringify({ deployment: readDeployment() });
  const copy = path.join(
    root,
    '.cache/deployments',
    `${createHash('sha256').update(text).digest('hex')}.json`,
  );
  mkdirSync(path.dirname(copy), { recursive: true });
  writeFileSync(copy, text, { mode: 0o600 });
  return copy;
}

module.exports = { deploymentFile, readDeployment, deploymentModule };

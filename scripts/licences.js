const { existsSync, readdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const root = path.resolve(__dirname, '..');
const read = (file) => readFileSync(path.join(root, file), 'utf8');
const { packages } = JSON.parse(read('package-lock.json'));

/** They help to make the app and are no part of it. */
const TOOL = /node_modules\/(@expo\/|@babel\/(?!runtime)|@types\/|babel|metro|hermes|jest|yargs)/;

/** Where the package lies that another one asks for: beside it, or further out. */
function placeOf(name, asking) {
  const place = path.posix.join(asking, 'node_modules', name);
  return packages[place] ? place : placeOf(name, asking.replace(/(^|\/)node_modules\/(@[^/]+\/)?[^/]+$/, ''));
}
function collect(asking = '', found = new Set()) {
  for (const name of Object.keys(packages[asking].dependencies ?? {})) {
    const place = placeOf(name, asking);
    if (!found.has(place) && !TOOL.test(place)) collect(place, found.add(place));
  }
  return found;
}

/** Some packages only name their licence; others bring those of what they hold from elsewhere. */
function termsOf(place) {
  const files = readdirSync(path.join(root, place), { recursive: true });
  const terms = files.filter((file) => /^(?!.*node_modules\/)(.*\/)?(licen[cs]e|notice)[^/]*$/i.test(file));
  return terms.length ? terms.map((file) => read(path.join(place, file)).trim()) : [packages[place].license];
}

/** The terms of all that others have made and that a build holds, each once. */
function licences() {
  const holders = new Map();
  for (const place of collect())
    for (const text of termsOf(place))
      holders.set(text, [...(holders.get(text) ?? []), place.replace(/.*node_modules\//, '')]);
  const parts = [...holders].map(([text, names]) => `${[...new Set(names)].join(', ')}\n\n${text}`);
  return [read('assets/LICENSES.md'), ...parts].join(`\n\n${'-'.repeat(80)}\n\n`);
}

/** Puts them where the app's other files lie. Several builds may run at once: what is right already stays as it is. */
exports.writeLicences = () => {
  const file = path.join(root, 'assets/licences.txt');
  const text = licences();
  if (!existsSync(file) || readFileSync(file, 'utf8') !== text) writeFileSync(file, text);
};

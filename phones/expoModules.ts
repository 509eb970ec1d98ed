import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal';
import type { Os } from '../e2e/devices';

installExpoGlobalPolyfill();
const { NativeModule, SharedObject } = globalThis.expo;

type Members = Record<string, unknown>;
const packages = path.resolve('node_modules');

function* sourcesFor(os: Os): Iterable<string> {
  for (const name of readdirSync(packages).filter((name) => /^expo(-|$)/.test(name))) {
    const folder = path.join(packages, name, os);
    if (!existsSync(folder)) continue;
    for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' }))
      if (/\.(kt|swift)$/.test(file)) yield readFileSync(path.join(folder, file), 'utf8');
  }
}

/** What stands between the next "{" and its "}". */
function blockAfter(text: string, place: number): string {
  const start = text.indexOf('{', place);
  let depth = 0;
  for (let end = start; end < text.length; end++) {
    if (text[end] === '{') depth++;
    if (text[end] === '}' && --depth === 0) return text.slice(start, end);
  }
  return text.slice(start);
}

const membersIn = (block: string): Members =>
  Object.fromEntries(
    [...block.matchAll(/\b(Async)?Function(?:<.+?>)?\("(\w+)"/g)].map(([, isAsync, name]) => [
      name as string,
      isAsync ? async () => undefined : () => undefined,
    ]),
  );

/** What a module's views can be told. */
interface ViewConfig {
  validAttributes: Record<string, true>;
  directEventTypes: object;
}
const viewConfigIn = (definition: string): ViewConfig => ({
  validAttributes: Object.fromEntries(
    [...definition.matchAll(/\bProp(?:<.+?>)?\(\s*"(\w+)"/g)].map(([, name]) => [name, true]),
  ),
  directEventTypes: {},
});

interface Expo {
  modules: Record<string, Members>;
  viewConfigs: Record<string, ViewConfig>;
}
/** The modules with exactly the functions, classes and views that the packages' own code for that system has. */
export function expoModules(os: Os): Expo {
  const modules: Expo['modules'] = {};
  const viewConfigs: Expo['viewConfigs'] = {};
  for (const source of sourcesFor(os)) {
    const [, ...definitions] = source.split(/(?<!\.)\bName\((?="?\w+"?\))/);
    for (const definition of definitions) {
      const [, quote, word = ''] = /("?)(\w+)/.exec(definition) ?? [];
      const name = quote ? word : new RegExp(`\\b${word}\\b.*= "(\\w+)"`).exec(source)?.[1];
      const classes = [...definition.matchAll(/\bClass\("?(\w+)/g)].map((found) => ({
        name: found[1] as string,
        body: blockAfter(definition, found.index),
      }));
      const own = classes.reduce((rest, { body }) => rest.replace(body, ''), definition);
      const known = { removeListeners() {}, __expo_module_name__: name };
      const module: Members = Object.assign(new NativeModule(), known, membersIn(own));
      for (const { name, body } of classes) {
        const Made = class extends SharedObject {};
        Object.assign(Made.prototype, membersIn(body));
        module[name] = Made;
      }
      modules[name as string] = module;
      viewConfigs[name as string] = viewConfigIn(definition);
    }
  }
  return { modules, viewConfigs };
}

/*
 * Holds the settings of a deployment against the local ones and returns a sentence for each fault,
 * or an empty list. Two functions call each other down through the nested groups, carrying the
 * dotted name along, and single texts are judged by the form of their local counterpart.
 */
import { localKeys } from './keys.local';
import { deployment as local } from './local';
import type { Deployment } from './types';

/**
 * Being listed makes these names known even where the local settings lack them. Only the whole
 * setting may be left out: "accountRemoval.zh" isn't a name in here, so a group that is given must
 * be complete.
 */
const OPTIONAL = {
  basePath: undefined,
  googleServicesFile: undefined,
  androidDownload: undefined,
  accountRemoval: undefined,
};
/** Settings are like the local ones. */
const model: { [Name in keyof Required<Deployment>]: Deployment[Name] } = { ...OPTIONAL, ...local };

type Settings = Record<string, unknown>;
const isGroup = (value: unknown): value is Settings =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const isAddress = (text: string): boolean => /^https?:/.test(text);

const LOCAL = [localKeys.international.secret, localKeys.mainland.secret, localKeys.tokenLogin.constant];
const isLocal = (text: string): boolean =>
  /\blocalhost\b|\bplumgrove\.test\b|\btest\.plumgrove\b/.test(text) || LOCAL.includes(text);

/** What is wrong with a text, when one like the other is wanted. */
function faultIn(text: string, model: string): string | undefined {
  if (isLocal(text)) return 'is still that of the local cloud';
  if (isAddress(text) && !isAddress(model)) return 'names a host: leave out "https://"';
  if (isAddress(model) && !text.startsWith('https://')) return 'has to begin with "https://"';
  if (!isAddress(model) && text.endsWith('/')) return 'must not end in "/"';
}

function compare(value: unknown, model: unknown, name: string): string[] {
  // An empty one counts as left out.
  if (!value) return name in OPTIONAL ? [] : [`${name} is missing`];
  // The local settings have no basePath, for instance, so there is nothing to compare it with.
  if (!model) return [];
  if (isGroup(model) && isGroup(value)) return compareGroups(value, model, `${name}.`);
  if (typeof value !== typeof model || Array.isArray(value) !== Array.isArray(model))
    return [`${name} is of another kind than the local one`];
  // A single text and a list go the same way, and each entry is measured by the first of the local
  // list. The name carries no index, so two bad entries give the same name twice.
  return [value].flat().flatMap((one) => {
    const fault = typeof one === 'string' && faultIn(one, String([model].flat()[0]));
    return fault ? `${name} ${fault}` : [];
  });
}
/**
 * A misspelt name shows up twice: "hotlin is no setting" from the first line, "hotline is missing"
 * from the second.
 */
const compareGroups = (group: Settings, model: Settings, within = ''): string[] => [
  ...Object.keys(group).flatMap((key) => (key in model ? [] : `${within}${key} is no setting`)),
  ...Object.keys(model).flatMap((key) => compare(group[key], model[key], within + key)),
];

/** What is wrong with the settings of a deployment. */
export const faultsOf = (settings: Partial<Deployment> = {}): string[] => [
  ...compareGroups({ ...settings }, model),
  ...(/^(\/[^/]+)*$/.test(settings.basePath ?? '') ? [] : ['basePath has to look like "/kids"']),
];
